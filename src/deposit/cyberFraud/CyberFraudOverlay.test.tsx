/*
 * Renders the overlay inside a store and checks it by the texts a player sees: which steps each
 * source opens, and where the email button leads.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { openUrl } from '@/platform/links';
import { withStore } from '@/store/withStore';
import { CyberFraudOverlay } from './CyberFraudOverlay';

// No navigator surrounds the overlay here, and `useNavigation` throws without one.
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ goBack: jest.fn() }) }));
jest.mock('@/platform/links', () => ({ openUrl: jest.fn(async () => {}) }));

const Notice = withStore(CyberFraudOverlay);
const press = (text: string) => fireEvent.press(screen.getByText(text));

it('tells a suspended player how to get the documents for each source of money', () => {
  render(<Notice />);
  press('Wallet');
  expect(screen.getByText(/^Take screenshots of all transactions/)).toBeTruthy();
  press('Credit Card');
  expect(screen.getByText(/unbilled credit card statement$/)).toBeTruthy();
  // The second choice has to replace the steps of the first, not add to them.
  expect(screen.queryByText(/^Take screenshots/)).toBeNull();
});

it('writes to those who can lift the suspension', () => {
  render(<Notice />);
  press('Email Now');
  expect(openUrl).toHaveBeenCalledWith('mailto:escalation@velquaron.example');
});
