import type { FAQ } from '@/ui/FAQsComponent';
import type { Language } from '@/ui/theme/languages';

/** The help center has no lists of its own in Malayalam. */
export type HelpCenterLanguage = Exclude<Language, 'ml'>;

export interface HelpCenterTopic {
  topic: string;
  subtopics: readonly string[];
}

/** What the help center answers and asks in one language. */
export interface HelpCenterData {
  faqList: readonly FAQ[];
  topicList: readonly HelpCenterTopic[];
}

const isText = (value: unknown): value is string => typeof value === 'string';

const isFaq = (entry: Partial<FAQ> | null) => isText(entry?.question) && isText(entry.answer);

const isTopic = (entry: Partial<HelpCenterTopic> | null) =>
  isText(entry?.topic) && Array.isArray(entry.subtopics) && entry.subtopics.every(isText);

/** Tells the lists from an error page or another reply that came in their place. */
export function isHelpCenterData(reply: unknown): reply is Partial<HelpCenterData> {
  if (typeof reply !== 'object' || reply === null) return false;
  const { faqList = [], topicList = [] } = reply as Partial<HelpCenterData>;
  if (!Array.isArray(faqList) || !Array.isArray(topicList)) return false;
  return faqList.length + topicList.length > 0 && faqList.every(isFaq) && topicList.every(isTopic);
}
