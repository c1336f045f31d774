import { changeOnce } from './changeOnce';

type Save<Fields> = {
  /** What the user wants to save. */
  fields: Fields;
  /** The same fields as the form has opened with them. */
  opened: NoInfer<Fields>;
  send: (changes: Partial<Fields>) => Promise<unknown>;
  /** Loads the stored fields, to find out whether a save without a response has arrived. */
  reload: () => Promise<NoInfer<Fields> | undefined>;
};

/** The fields that differ from those of `others`. */
function changedFields<Fields extends object>(fields: Partial<Fields>, others: Fields) {
  const changes: Partial<Fields> = {};
  for (const name in fields) {
    if (JSON.stringify(fields[name]) !== JSON.stringify(others[name])) changes[name] = fields[name];
  }
  return changes;
}

const isEmpty = (changes: object) => Object.keys(changes).length === 0;

/** Sends only the fields that the user has changed in a form, so that the others keep what another device has saved. */
export async function saveChangedFields<Fields extends object>({ fields, opened, send, reload }: Save<Fields>) {
  const changes = changedFields(fields, opened);
  if (isEmpty(changes)) return;
  await changeOnce(
    () => send(changes),
    async () => {
      const stored = await reload();
      return stored !== undefined && isEmpty(changedFields(changes, stored));
    },
  );
}
