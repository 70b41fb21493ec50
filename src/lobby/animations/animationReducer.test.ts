import { lottiePlayConfigReducer } from './animationReducer';

it('merges play states and replaces play counts', () => {
  const played = lottiePlayConfigReducer(undefined, {
    type: '@LOTTIE_ACTIONS/setLottiePlayStatus',
    payload: { earnMoney: false },
  });
  expect(played.lottiePlayStatus).toEqual({ earnMoney: false, lobby: true });
});
