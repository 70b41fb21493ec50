import { render, screen } from '@testing-library/react-native';
import { Image, StyleSheet } from 'react-native';
import { upiAppIcons } from '../images/appImages';
import { COLORS } from '../theme';
import { Icon } from './Icon';
import { SvgIcons } from './svgIcons';

const own = { uri: 'own.png' };
const { PaytmWallet, UPIDefault } = upiAppIcons;
const GREY = COLORS.grey.dark;

it.each([
  ['a picture', { name: 'UPIDefault', pngSrc: own }, [[UPIDefault, undefined, undefined]]],
  ['a silhouette', { name: 'PaytmWalletGrey' }, [[PaytmWallet, GREY, undefined]]],
  [
    'a silhouette with a breath of colour',
    { name: 'UpiDefaultGrey' },
    [
      [UPIDefault, GREY, undefined],
      [UPIDefault, undefined, 0.3],
    ],
  ],
  ['the given picture', { name: 'coins-icon', pngSrc: own }, [[own, undefined, undefined]]],
  ['nothing for an unknown name', { name: 'upidefault' }, []],
  ['nothing for a name that every object has', { name: 'constructor' }, []],
])('shows %s', (_what, props, expected) => {
  render(<Icon pngIcon {...props} />);
  const layers = screen.UNSAFE_queryAllByType(Image).map(({ props: { source, style } }) => {
    const { tintColor, opacity } = StyleSheet.flatten(style);
    return [source, tintColor, opacity];
  });
  expect(layers).toEqual(expected);
});

it('draws vector icons by their short names', () => {
  render(<Icon name="close-grey-icon" />);
  expect(screen.UNSAFE_queryAllByType(SvgIcons.CloseGrey)).toHaveLength(1);
  screen.rerender(<Icon name="PhonePeRound" />);
  expect(screen.UNSAFE_queryAllByType(Image)).toHaveLength(0);
});
