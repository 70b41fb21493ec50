import type { englishTexts } from './en';

/** A key that stands in English alone is shown in English. */
export const hindiTexts: Partial<Record<keyof typeof englishTexts, string>> = {
  'Global.Text.NotDone': 'यह पूरा नहीं हुआ। कृपया दोबारा कोशिश करें।',
  'Global.Text.NotKnownYet': 'कनेक्शन टूट गया। अभी पता नहीं है कि यह पूरा हुआ या नहीं।',
  'Global.Text.ComingSoon': 'जल्द आ रहा है...',
  'Global.Text.Players': 'खिलाड़ी',
  'OTPScreen.Text.ResendOTPTimerUnits': 'सेकंड',
  'Gameplay.Text.TurnYourPhone': 'अपना फ़ोन घुमाएँ',
  'Gameplay.Settings.Header': 'सेटिंग्स',
  'Gameplay.Settings.GameplaySettingsHeader': 'गेमप्ले सेटिंग्स',
  'Gameplay.Settings.Sound': 'साउंड',
  'Gameplay.Settings.Vibrate': 'कंपन',
  'Gameplay.Settings.PracticeGameHints': 'प्रैक्टिस गेम सहायक सूचना',
  'Gameplay.Settings.Vibration': 'वाइब्रेशन',
  'Gameplay.Settings.AutoPlayenabled': '3 मूव्स मिस होने के बाद मुझे ड्रॉप कर दें',
  'Gameplay.ScoreWindow.KeepGoing': 'बढ़ते रहें',
  'Gameplay.ScoreWindow.TryAgain': 'दोबारा कोशिश करें',
  'Gameplay.ScoreWindow.WaitingForDeclare': 'प्लेयर्स को डिक्लेयर करने का इंतजार किया जा रहा है',
  'Gameplay.ScoreWindow.GameWillStartIn': 'गेम शुरू होगा',
  'Gameplay.ScoreWindow.RematchTimerin': 'रीमैच स्वीकार करें',
  'Gameplay.ScoreWindow.GameRebuyRequestMessage': 'खेल बैलेंस कम, खेल बैलेंस बढ़ाना चाहते हैं?',
  'Gameplay.ScoreWindow.GameRebuySuccessfulMessage': 'आपका Rebuy सफल रहा',
  'Gameplay.ScoreWindow.LeaveTableMessage': 'यह खेल समाप्त हो गया है, कृपया अन्य खेल में शामिल हों',
  'Gameplay.ScoreWindow.LeaveTableHeader': 'खेल छोड़ दें',
  'Gameplay.ScoreWindow.PositiveCtaYes': 'हाँ',
  'Gameplay.ScoreWindow.NegativeCtaNo': 'नहीं',
};
