/*
 * Sample elements of ZQButton across its types, sizes, colours and states. Most come from the
 * sizes helper, which draws one set of props in every size listed in all.
 */
import { View } from 'react-native';
import { CommonImages } from '@/common/images';
import { AppColors } from '@/common/theme';
import {
  ZQButton,
  ZQButtonAppearance,
  type ZQButtonProps,
  ZQButtonSize,
  ZQButtonType,
  ZQIconPosition,
} from './ZQButton';

const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 } as const;
/**
 * Each title names its size and also serves as the React key, so titles must differ.
 */
const all: [string, ZQButtonSize][] = [
  ['Large', ZQButtonSize.lg],
  ['Medium', ZQButtonSize.md],
  ['Small', ZQButtonSize.sm],
];

/**
 * The props are spread last, so a title among them would replace the size's name.
 */
const sizes = (props: Omit<ZQButtonProps, 'size'>) => (
  <View style={row}>
    {all.map(([title, size]) => (
      <ZQButton key={title} title={title} size={size} {...props} />
    ))}
  </View>
);

/**
 * Takes no props, so it keeps its 16 by 16 size and white fill whatever the button passes to it.
 * White suits the contained buttons it is used in.
 */
const Sleep = () => <CommonImages.pillarsOutlined.sleep width={16} height={16} fill={AppColors.white} />;

/**
 * The light appearance gets a dark ground to stand out from. The long title is held to a width of
 * 260 to show how the button copes with too little room. The icon samples differ only in
 * iconComponentPosition, which the first leaves at its default.
 */
export default {
  contained: sizes({ type: ZQButtonType.contained }),
  'contained, light': (
    <View style={{ backgroundColor: AppColors.backgroundDarkGray, padding: 12 }}>
      {sizes({ type: ZQButtonType.contained, appearance: ZQButtonAppearance.light })}
    </View>
  ),
  outlined: sizes({ type: ZQButtonType.outlined }),
  text: sizes({ type: ZQButtonType.text }),
  'text that leads on': sizes({ type: ZQButtonType.text, showDisclosure: true }),
  'in a given colour': sizes({
    type: ZQButtonType.outlined,
    tintColor: AppColors.ovraRed,
    borderColor: AppColors.ovraRed,
  }),
  disabled: sizes({ type: ZQButtonType.contained, disabled: true }),
  loading: sizes({ type: ZQButtonType.contained, isLoading: true }),
  'with more title than room': (
    <ZQButton
      title="Read the terms of the study once more"
      type={ZQButtonType.outlined}
      size={ZQButtonSize.lg}
      style={{ width: 260 }}
    />
  ),
  'with an icon': (
    <View style={row}>
      <ZQButton title="Sleep" type={ZQButtonType.contained} size={ZQButtonSize.lg} IconComponent={Sleep} />
      <ZQButton
        title="Sleep"
        type={ZQButtonType.contained}
        size={ZQButtonSize.lg}
        IconComponent={Sleep}
        iconComponentPosition={ZQIconPosition.start}
      />
    </View>
  ),
};
