import { useResourceController } from '@/locale';
import { type TermsProps, TermsSheet } from './TermsSheet';

const textKeys = { title: 'Global.Text.Details' } as const;

/** The terms of a quest. */
export const QuestTnc = (props: TermsProps) => (
  <TermsSheet {...props} title={useResourceController(textKeys).title} />
);
