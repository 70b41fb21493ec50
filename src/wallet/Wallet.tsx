import { AppFlavor } from '@/constants/appIdentity';
import { buildConfig } from '@/platform/build';
import { WalletHome } from './home/WalletHome';
import { PracticeWallet } from './practice/PracticeWallet';

/** The wallet of the app's flavour. */
export const Wallet = buildConfig.FLAVOR === AppFlavor.cash ? WalletHome : PracticeWallet;
