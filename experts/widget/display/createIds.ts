type Id = { value: string; url: string };

/** Ids for the gradients and clip paths of a drawing, so that those of two drawings on one screen never collide. */
export const createIds = <Name extends string>(prefix: string, names: readonly Name[]) =>
  Object.fromEntries(
    names.map((name): [Name, Id] => {
      const value = `${prefix}-${name}`;
      return [name, { value, url: `url(#${value})` }];
    }),
    // `Object.fromEntries` loses the type of the keys.
  ) as Record<Name, Id>;
