/*
 * Presses questions and checks which answers show and what is sent to analytics, first with the
 * help center as source and then without one.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { analyticManager } from '@/core/analytics';
import { FAQsComponent } from './FAQsComponent';

const FAQS = ['Is it fair?', 'Is it fast?', 'Is it fun?'].map((question) => ({
  question,
  answer: `${question} Yes.`,
}));

/**
 * Closed answers stay rendered inside their Collapsible, so this relies on the query passing over
 * hidden elements.
 */
const openAnswers = () => screen.queryAllByText(/Yes\.$/).map(({ props }) => props.children);

it('opens one answer at a time and tells the help center which', () => {
  const record = jest
    .spyOn(analyticManager.MixPanelEvents, 'recordEventMixPanel')
    .mockImplementation(() => {});
  const { rerender } = render(<FAQsComponent FAQsData={FAQS} source="helpCenter" />);
  expect(openAnswers()).toEqual([]);

  fireEvent.press(screen.getByText('Is it fair?'));
  fireEvent.press(screen.getByText('Is it fun?'));
  expect(openAnswers()).toEqual(['Is it fun? Yes.']);
  fireEvent.press(screen.getByText('Is it fun?'));
  expect(openAnswers()).toEqual([]);
  // Three presses give two events, as the press that closes an answer sends none.
  expect(record.mock.calls).toEqual([
    ['FAQClicked', { faqIndex: 0, source: 'helpCenter' }],
    ['FAQClicked', { faqIndex: 2, source: 'helpCenter' }],
  ]);

  // Without a source the opening is not reported, so the count stays at two.
  rerender(<FAQsComponent FAQsData={FAQS} />);
  fireEvent.press(screen.getByText('Is it fast?'));
  expect(record).toHaveBeenCalledTimes(2);
});
