import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { UnderBanners, useAreListsFree } from './UnderBanners';

const List = () => <Text>{useAreListsFree() ? 'free' : 'held'}</Text>;

it.each(['at first', 'after a game, when the lobby is built again'])(
  'lets the lists scroll once the first report finds the banners gone, %s',
  () => {
    render(
      <UnderBanners banners={<View testID="banners" />}>
        <List />
      </UnderBanners>,
    );
    const banners = screen.getByTestId('banners');
    fireEvent(banners, 'layout', { nativeEvent: { layout: { height: 88 } } });
    expect(screen.getByText('held')).toBeOnTheScreen();
    fireEvent.scroll(banners, {
      nativeEvent: {
        contentOffset: { x: 0, y: 88 },
        contentSize: { width: 360, height: 588 },
        layoutMeasurement: { width: 360, height: 500 },
      },
    });
    expect(screen.getByText('free')).toBeOnTheScreen();
  },
);
