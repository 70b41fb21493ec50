/*
 * Lists the selling points of each app flavor as an icon with two locale keys, which WelcomeScreen
 * turns into text.
 */
import { WelcomeScreenUSPIcons as icons } from '@/ui/images/shellImages';

/**
 * For example, 'UspBonus' gives the keys WelcomeScreen.Text.UspBonus.Heading and
 * WelcomeScreen.Text.UspBonus.Description.
 */
const point = (icon: keyof typeof icons, name: string) => ({
  icon: icons[icon],
  heading: `WelcomeScreen.Text.${name}.Heading`,
  description: `WelcomeScreen.Text.${name}.Description`,
});

/** What a new player reads about the app, as locale keys. */
export const welcomePoints = {
  // Test users differ in the third point alone.
  cash: (isTestUser: boolean) => [
    point('unlimitedGames', 'UnlimitedFreeGames'),
    point('withdrawalsIcon', 'UspDailyWithdraw'),
    isTestUser ? point('bestRuvaRozo', 'UspRuvaRozo') : point('bestBonus', 'UspBonus'),
    point('callSupport', 'CustSupport'),
  ],
  practice: () => [
    point('supportIcon', 'UspCS'),
    point('antiFraud', 'UspAntiFraud'),
    point('fairplayIcon', 'UspRNG'),
    point('multiLanguage', 'UspMultiLang'),
  ],
};
