/** Pictures that every fish room loads. */
export const atlases = (...names: string[]) => ({
  ResourceGeneralExternal: { ResourceInfo: { Atlas: names.map((name) => `${name}.json`) } },
});

export const sounds = (...names: string[]) => ({ ResourceGameApp: { Sounds: names.map((name) => `${name}.mp3`) } });
