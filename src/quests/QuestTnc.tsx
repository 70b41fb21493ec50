/*
 * Gives the terms sheet its translated title; the props are spread last and take precedence.
 */
import { useResourceController } from '@/locale';
import { type TermsProps, TermsSheet } from './terms/TermsSheet';

const textKeys = { title: 'Global.Text.Details' } as const;

/** The terms of one quest. */
export const QuestTnc = (props: TermsProps) => (
  <TermsSheet title={useResourceController(textKeys).title} {...props} />
);
