type PickerItem = {
  label: string;
  color?: string;
  /** Shows a radio button on the item. Omit it in a list of actions. */
  checked?: boolean;
  testID?: string;
};

/** The contents of a dialog. Closing it without a choice calls `onDismiss`. */
export type Dialog = {
  title?: string;
  message?: string;
  items?: (PickerItem & { onPress(): void })[];
  buttons: { text: string; color?: string; onPress(): void }[];
  onDismiss(): void;
};

type ConfirmationOptions = { negativeText?: string; positiveText?: string; positiveColor?: string };
type PickerOptions<Item> = { items: readonly Item[]; negativeText?: string; positiveText?: string };

const actionPositive = 'actionPositive';

export const createNativeDialogs = (open: (dialog: Dialog) => void) => ({
  /** The `action` that `alert` resolves with when the positive button is pressed. */
  actionPositive,

  alert: (title?: string, message?: string, options: ConfirmationOptions = {}) =>
    new Promise<{ action: string }>((resolve) => {
      const { negativeText, positiveText = 'OK', positiveColor } = options;
      open({
        title,
        message,
        buttons: [
          ...(negativeText ? [{ text: negativeText, onPress: () => resolve({ action: 'actionNegative' }) }] : []),
          { text: positiveText, color: positiveColor, onPress: () => resolve({ action: actionPositive }) },
        ],
        onDismiss: () => resolve({ action: 'actionDismiss' }),
      });
    }),

  /** Pressing an item selects it. `selectedItem` is undefined if the user chose nothing. */
  showPicker: <Item extends PickerItem>(
    title: string | undefined,
    message: string | undefined,
    { items, negativeText, positiveText }: PickerOptions<Item>,
  ) =>
    new Promise<{ selectedItem?: Item }>((resolve) =>
      open({
        title,
        message,
        items: items.map((item) => ({ ...item, onPress: () => resolve({ selectedItem: item }) })),
        buttons: [negativeText, positiveText].flatMap((text) => (text ? [{ text, onPress: () => resolve({}) }] : [])),
        onDismiss: () => resolve({}),
      }),
    ),
});
