const textInputs =
  'input[type="text"], input:not([type]), input[type="password"], input[type="hidden"], input[type="radio"]:checked, textarea';

export type FormRecord = Record<string, string | boolean>;

/** Everything that a form holds, under the names that the portal expects. */
export function GetAllFormData(form: Element): FormRecord {
  const record: FormRecord = {};
  const fields = [...form.querySelectorAll<HTMLInputElement | HTMLTextAreaElement>(textInputs)];
  for (const field of fields) record[field.name] = field.value.trim();
  for (const box of form.querySelectorAll<HTMLInputElement>('input[type="checkbox"]')) {
    record[box.name] = box.checked;
  }
  const chosen: HTMLOptionElement[] = [];
  for (const list of form.querySelectorAll('select')) {
    const option = list.selectedOptions[0];
    record[list.name] = list.value;
    record[`${list.name}text`] = option?.text ?? '';
    if (option) chosen.push(option);
  }
  const ordered = [...form.querySelectorAll<HTMLElement>(`${textInputs}, option`)].filter(
    (element) => !(element instanceof HTMLOptionElement) || chosen.includes(element),
  );
  // Data attributes carry what the player can't edit, so they win over fields of the same name.
  for (const element of ordered) Object.assign(record, element.dataset);
  return record;
}
