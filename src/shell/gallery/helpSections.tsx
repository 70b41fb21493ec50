import { ErrorComponent } from '@/help/ErrorComponent';
import { ListFooterView } from '@/ui/ListFooterView';
import { noop } from '@/utils/callbacks';
import { Section } from './Section';

const Failed = () => (
  <Section title="In place of what could not be fetched">
    <ErrorComponent onTryAgain={noop} />
  </Section>
);

const ListEnds = () => (
  <Section title="End of a list">
    <ListFooterView text="Showing your last 12 withdrawals from the last 30 days" />
  </Section>
);

/** What the lists of the help center have in common. */
export const helpSections = [Failed, ListEnds];
