import { useResourceController } from '@/locale';
import { type TermsProps, TermsSheet } from '../terms/TermsSheet';

const textKeys = { title: 'DLC.Text.TnCHeader' } as const;

/** The terms of the daily rewards. */
export const DlcTnC = (props: TermsProps) => (
  <TermsSheet title={useResourceController(textKeys).title} {...props} />
);
