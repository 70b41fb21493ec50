/*
 * Holds the wording of the reward explanations, one table for each language, with the same keys
 * throughout. The English table sets the shape and the others are typed by it, so a key that is
 * missing or misspelt in a translation fails type checking instead of leaving a gap on screen. The
 * joined table at the end is checked against the app's list of languages but keeps its own exact
 * type, from which explanations.ts derives its languages. The order of sections is decided there,
 * not by the order of keys here.
 */
import type { Language } from '@/ui/theme/languages';

/**
 * Some lines are shared: fromOffersAndPlaying answers both howToGetRuvaRozo and howToGetBonus in
 * the cash app, and fromPlaying does so in the practice app, so neither may name one of the two
 * rewards. As bonusMoves puts it, an entry fee of ₹200 moves ₹20 at most, so a bonus of ₹50 takes
 * at least three such games: 20, 20 and 10.
 */
const en = {
  howToGetTickets: 'How do I get tickets?',
  ticketsFromTournaments: 'Win them in tournaments, or get them with offers.',
  howToUseTickets: 'How do I use a ticket?',
  ticketPaysEntry: 'Join the tournament that the ticket names. The ticket pays the entry fee.',
  ticketIsGoodOnce: 'A ticket is good for one entry, until the date on it.',
  howToGetRuvaRozo: 'How do I get RuvaRozo?',
  howToGetBonus: 'How do I get a bonus?',
  fromOffersAndPlaying: 'It comes with offers when you add cash, and as a reward for playing.',
  fromPlaying: 'It is a reward for playing.',
  whatRuvaRozoDoes: 'What is RuvaRozo good for?',
  ruvaRozoPays: 'It pays up to 10% of what you need to join a table.',
  canItBeWithdrawn: 'Can I withdraw it?',
  winningsCan: 'No, but what you win with it at the table is yours to withdraw.',
  howBonusBecomesCash: 'How does a bonus become cash?',
  bonusMoves:
    'Play cash games. After each game, bonus of up to 10% of the entry fee moves to your cash balance.',
  bonusExpires: 'Use it by the date on it. What is left then is gone.',
};

/**
 * The values are plain strings here, not the English wording itself, so a translation may hold any
 * text, while its keys must be exactly the English ones.
 */
type Texts = Readonly<typeof en>;

/**
 * The share of 10% is written out in ruvaRozoPays and again in bonusMoves, in this and every other
 * language. A new share therefore means twelve edits, and the type check can't tell when one of
 * them has been forgotten.
 */
const hi: Texts = {
  howToGetTickets: 'टिकट कैसे मिलते हैं?',
  ticketsFromTournaments: 'टूर्नामेंट में जीतें, या ऑफ़र के साथ पाएं।',
  howToUseTickets: 'टिकट का इस्तेमाल कैसे करें?',
  ticketPaysEntry: 'जिस टूर्नामेंट का टिकट है, उसमें शामिल हों। एंट्री फ़ीस टिकट से भरी जाएगी।',
  ticketIsGoodOnce: 'एक टिकट से एक ही एंट्री मिलती है, और वह भी उस पर लिखी तारीख तक।',
  howToGetRuvaRozo: 'RuvaRozo कैसे मिलता है?',
  howToGetBonus: 'बोनस कैसे मिलता है?',
  fromOffersAndPlaying: 'कैश जोड़ने पर ऑफ़र के साथ, और खेलने पर रिवॉर्ड में।',
  fromPlaying: 'यह खेलने का रिवॉर्ड है।',
  whatRuvaRozoDoes: 'RuvaRozo किस काम आता है?',
  ruvaRozoPays: 'टेबल पर बैठने के लिए जितना चाहिए, उसका 10% तक इससे भरा जाता है।',
  canItBeWithdrawn: 'क्या इसे निकाल सकते हैं?',
  winningsCan: 'नहीं, पर इससे खेलकर टेबल पर जो जीतें, वह आप निकाल सकते हैं।',
  howBonusBecomesCash: 'बोनस कैश कैसे बनता है?',
  bonusMoves: 'कैश गेम खेलें। हर गेम के बाद एंट्री फ़ीस के 10% तक का बोनस आपके कैश बैलेंस में आ जाता है।',
  bonusExpires: 'उस पर लिखी तारीख तक इस्तेमाल करें। उसके बाद बचा हुआ बोनस चला जाता है।',
};

/**
 * Some words hold an invisible zero-width non-joiner, for instance before the ending in
 * howToUseTickets. It keeps the last consonant from merging with the ending, so it must survive
 * copying and editing.
 */
const te: Texts = {
  howToGetTickets: 'టికెట్లు ఎలా వస్తాయి?',
  ticketsFromTournaments: 'టోర్నమెంట్లలో గెలవండి, లేదా ఆఫర్లతో పొందండి.',
  howToUseTickets: 'టికెట్‌ను ఎలా వాడాలి?',
  ticketPaysEntry: 'టికెట్ మీద ఉన్న టోర్నమెంట్‌లో చేరండి. ఎంట్రీ ఫీజు టికెట్ కడుతుంది.',
  ticketIsGoodOnce: 'ఒక టికెట్‌తో ఒక్క ఎంట్రీ మాత్రమే, దాని మీద ఉన్న తేదీ వరకు.',
  howToGetRuvaRozo: 'RuvaRozo ఎలా వస్తుంది?',
  howToGetBonus: 'బోనస్ ఎలా వస్తుంది?',
  fromOffersAndPlaying: 'క్యాష్ యాడ్ చేసినప్పుడు ఆఫర్లతో, ఆడినందుకు రివార్డ్‌గా వస్తుంది.',
  fromPlaying: 'ఇది ఆడినందుకు ఇచ్చే రివార్డ్.',
  whatRuvaRozoDoes: 'RuvaRozo ఎందుకు ఉపయోగపడుతుంది?',
  ruvaRozoPays: 'టేబుల్‌లో చేరడానికి కావాల్సిన దానిలో 10% వరకు ఇది కడుతుంది.',
  canItBeWithdrawn: 'దీన్ని విత్‌డ్రా చేయవచ్చా?',
  winningsCan: 'లేదు, కానీ దీనితో ఆడి టేబుల్‌లో గెలిచింది మీరు విత్‌డ్రా చేయవచ్చు.',
  howBonusBecomesCash: 'బోనస్ క్యాష్‌గా ఎలా మారుతుంది?',
  bonusMoves: 'క్యాష్ గేమ్స్ ఆడండి. ప్రతి గేమ్ తర్వాత ఎంట్రీ ఫీజులో 10% వరకు బోనస్ మీ క్యాష్ బ్యాలెన్స్‌కు చేరుతుంది.',
  bonusExpires: 'దాని మీద ఉన్న తేదీలోపు వాడండి. తర్వాత మిగిలింది పోతుంది.',
};

/**
 * The answer in winningsCan opens with the verb that canItBeWithdrawn asks with, not with a plain
 * no. Whoever rewords the question has to reword the answer too.
 */
const ta: Texts = {
  howToGetTickets: 'டிக்கெட் எப்படி கிடைக்கும்?',
  ticketsFromTournaments: 'டோர்னமென்டில் வெல்லுங்கள், அல்லது ஆஃபர்களுடன் பெறுங்கள்.',
  howToUseTickets: 'டிக்கெட்டை எப்படி பயன்படுத்துவது?',
  ticketPaysEntry: 'டிக்கெட்டில் உள்ள டோர்னமென்டில் சேருங்கள். என்ட்ரி ஃபீஸை டிக்கெட் கட்டிவிடும்.',
  ticketIsGoodOnce: 'ஒரு டிக்கெட்டுக்கு ஒரு என்ட்ரி, அதில் உள்ள தேதி வரை மட்டும்.',
  howToGetRuvaRozo: 'RuvaRozo எப்படி கிடைக்கும்?',
  howToGetBonus: 'போனஸ் எப்படி கிடைக்கும்?',
  fromOffersAndPlaying: 'கேஷ் சேர்க்கும்போது ஆஃபர்களுடனும், விளையாடுவதற்கு ரிவார்டாகவும் கிடைக்கும்.',
  fromPlaying: 'இது விளையாடுவதற்கான ரிவார்டு.',
  whatRuvaRozoDoes: 'RuvaRozo எதற்கு உதவும்?',
  ruvaRozoPays: 'டேபிளில் சேர தேவையான தொகையில் 10% வரை இது கட்டும்.',
  canItBeWithdrawn: 'இதை எடுக்க முடியுமா?',
  winningsCan: 'முடியாது, ஆனால் இதை வைத்து விளையாடி டேபிளில் வெல்வதை நீங்கள் எடுக்கலாம்.',
  howBonusBecomesCash: 'போனஸ் எப்படி கேஷ் ஆகும்?',
  bonusMoves:
    'கேஷ் கேம்கள் விளையாடுங்கள். ஒவ்வொரு கேமுக்குப் பிறகும் என்ட்ரி ஃபீஸில் 10% வரை போனஸ் உங்கள் கேஷ் பேலன்ஸுக்கு வரும்.',
  bonusExpires: 'அதில் உள்ள தேதிக்குள் பயன்படுத்துங்கள். பிறகு மீதி போய்விடும்.',
};

/**
 * Zero-width non-joiners stand before many endings here as well, as in ticketsFromTournaments. A
 * search for a word typed without them won't find it.
 */
const kn: Texts = {
  howToGetTickets: 'ಟಿಕೆಟ್ ಹೇಗೆ ಸಿಗುತ್ತದೆ?',
  ticketsFromTournaments: 'ಟೂರ್ನಮೆಂಟ್‌ಗಳಲ್ಲಿ ಗೆಲ್ಲಿ, ಅಥವಾ ಆಫರ್‌ಗಳ ಜೊತೆ ಪಡೆಯಿರಿ.',
  howToUseTickets: 'ಟಿಕೆಟ್ ಬಳಸುವುದು ಹೇಗೆ?',
  ticketPaysEntry: 'ಟಿಕೆಟ್‌ನಲ್ಲಿರುವ ಟೂರ್ನಮೆಂಟ್‌ಗೆ ಸೇರಿ. ಎಂಟ್ರಿ ಫೀಯನ್ನು ಟಿಕೆಟ್ ಕಟ್ಟುತ್ತದೆ.',
  ticketIsGoodOnce: 'ಒಂದು ಟಿಕೆಟ್‌ಗೆ ಒಂದೇ ಎಂಟ್ರಿ, ಅದರಲ್ಲಿರುವ ದಿನಾಂಕದವರೆಗೆ.',
  howToGetRuvaRozo: 'RuvaRozo ಹೇಗೆ ಸಿಗುತ್ತದೆ?',
  howToGetBonus: 'ಬೋನಸ್ ಹೇಗೆ ಸಿಗುತ್ತದೆ?',
  fromOffersAndPlaying: 'ಕ್ಯಾಶ್ ಸೇರಿಸಿದಾಗ ಆಫರ್‌ಗಳ ಜೊತೆ, ಮತ್ತು ಆಡಿದ್ದಕ್ಕೆ ರಿವಾರ್ಡ್ ಆಗಿ ಸಿಗುತ್ತದೆ.',
  fromPlaying: 'ಇದು ಆಡಿದ್ದಕ್ಕೆ ಸಿಗುವ ರಿವಾರ್ಡ್.',
  whatRuvaRozoDoes: 'RuvaRozo ಯಾವುದಕ್ಕೆ ಬಳಕೆಯಾಗುತ್ತದೆ?',
  ruvaRozoPays: 'ಟೇಬಲ್‌ಗೆ ಸೇರಲು ಬೇಕಾದ ಹಣದಲ್ಲಿ 10% ವರೆಗೆ ಇದು ಕಟ್ಟುತ್ತದೆ.',
  canItBeWithdrawn: 'ಇದನ್ನು ವಿತ್‌ಡ್ರಾ ಮಾಡಬಹುದೇ?',
  winningsCan: 'ಇಲ್ಲ, ಆದರೆ ಇದರಿಂದ ಆಡಿ ಟೇಬಲ್‌ನಲ್ಲಿ ಗೆದ್ದ ಹಣವನ್ನು ನೀವು ವಿತ್‌ಡ್ರಾ ಮಾಡಬಹುದು.',
  howBonusBecomesCash: 'ಬೋನಸ್ ಕ್ಯಾಶ್ ಆಗುವುದು ಹೇಗೆ?',
  bonusMoves: 'ಕ್ಯಾಶ್ ಗೇಮ್‌ಗಳನ್ನು ಆಡಿ. ಪ್ರತಿ ಗೇಮ್ ನಂತರ ಎಂಟ್ರಿ ಫೀಯ 10% ವರೆಗಿನ ಬೋನಸ್ ನಿಮ್ಮ ಕ್ಯಾಶ್ ಬ್ಯಾಲೆನ್ಸ್‌ಗೆ ಬರುತ್ತದೆ.',
  bonusExpires: 'ಅದರಲ್ಲಿರುವ ದಿನಾಂಕದೊಳಗೆ ಬಳಸಿ. ನಂತರ ಉಳಿದದ್ದು ಹೋಗುತ್ತದೆ.',
};

/**
 * HowRewardsWork uses the texts themselves as React keys. In every language, the headings shown
 * for one kind of reward must therefore differ from each other, and so must the paragraphs under
 * one heading; two equal ones would clash as keys.
 */
const ml: Texts = {
  howToGetTickets: 'ടിക്കറ്റ് എങ്ങനെ കിട്ടും?',
  ticketsFromTournaments: 'ടൂർണമെന്റുകളിൽ ജയിക്കൂ, അല്ലെങ്കിൽ ഓഫറുകൾക്കൊപ്പം നേടൂ.',
  howToUseTickets: 'ടിക്കറ്റ് എങ്ങനെ ഉപയോഗിക്കാം?',
  ticketPaysEntry: 'ടിക്കറ്റിലുള്ള ടൂർണമെന്റിൽ ചേരൂ. എൻട്രി ഫീസ് ടിക്കറ്റ് അടയ്ക്കും.',
  ticketIsGoodOnce: 'ഒരു ടിക്കറ്റിന് ഒരു എൻട്രി മാത്രം, അതിലുള്ള തീയതി വരെ.',
  howToGetRuvaRozo: 'RuvaRozo എങ്ങനെ കിട്ടും?',
  howToGetBonus: 'ബോണസ് എങ്ങനെ കിട്ടും?',
  fromOffersAndPlaying: 'ക്യാഷ് ചേർക്കുമ്പോൾ ഓഫറുകൾക്കൊപ്പവും, കളിക്കുന്നതിന് റിവാർഡായും കിട്ടും.',
  fromPlaying: 'ഇത് കളിക്കുന്നതിനുള്ള റിവാർഡാണ്.',
  whatRuvaRozoDoes: 'RuvaRozo എന്തിനാണ്?',
  ruvaRozoPays: 'ടേബിളിൽ ചേരാൻ വേണ്ട തുകയുടെ 10% വരെ ഇത് അടയ്ക്കും.',
  canItBeWithdrawn: 'ഇത് പിൻവലിക്കാമോ?',
  winningsCan: 'ഇല്ല, പക്ഷേ ഇതുപയോഗിച്ച് ടേബിളിൽ ജയിക്കുന്നത് നിങ്ങൾക്ക് പിൻവലിക്കാം.',
  howBonusBecomesCash: 'ബോണസ് എങ്ങനെ ക്യാഷാകും?',
  bonusMoves:
    'ക്യാഷ് ഗെയിമുകൾ കളിക്കൂ. ഓരോ ഗെയിമിനു ശേഷവും എൻട്രി ഫീസിന്റെ 10% വരെ ബോണസ് നിങ്ങളുടെ ക്യാഷ് ബാലൻസിലേക്ക് വരും.',
  bonusExpires: 'അതിലുള്ള തീയതിക്കുള്ളിൽ ഉപയോഗിക്കൂ. പിന്നെ ബാക്കിയുള്ളത് പോകും.',
};

/** Explains the rewards, in each language of the app. */
export const texts = { en, hi, te, ta, kn, ml } satisfies Record<Language, Texts>;
