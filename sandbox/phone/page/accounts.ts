import type { Service } from './Service.ts';

interface Account {
  userId: unknown;
  nickName: unknown;
  displayName: unknown;
  avatar: unknown;
  password: unknown;
  saveTime: unknown;
}

const place = 'phone-accounts';

const load = (): Account[] => JSON.parse(localStorage.getItem(place) ?? '[]') as Account[];

/** The saved accounts of the simulated phone. */
export const accounts: Service = (action, parameters) => {
  const [userId, value] = parameters;
  const all = load();
  const account = all.find((known) => String(known.userId) === String(userId));
  const others = all.filter((known) => known !== account);
  const keep = (list: Account[]): string => {
    localStorage.setItem(place, JSON.stringify(list));
    return 'OK';
  };
  const change = (part: Partial<Account>): string => (account ? keep([{ ...account, ...part }, ...others]) : 'OK');

  switch (action) {
    case 'open_db':
      return 'OK';
    case 'save_account_user': {
      const [, nickName, displayName, avatar, password, saveTime] = parameters;
      return keep([{ userId, nickName, displayName, avatar, password, saveTime }, ...others]);
    }
    case 'get_all_user':
      return all;
    case 'get_user':
      if (!account) throw new Error('No such account');
      return account;
    case 'update_avatar_user':
      return change({ avatar: value });
    case 'update_name_user':
      return change({ displayName: value });
    case 'update_pass_user':
      return change({ password: value });
    case 'update_date_save_user':
      return change({ saveTime: value });
    case 'delete_user':
      return keep(others);
    default:
      throw new Error(`Unknown action ${action}`);
  }
};
