import { ErrorBoundary } from '../../foundation/components/ErrorBoundary';
import { BrandModal } from './brand/BrandModal';
import { PrivateTableInvite } from './invite/PrivateTableInvite';
import { LeaveTableDialog } from './leaving/LeaveTableDialog';
import { LeaveTableMenu } from './leaving/LeaveTableMenu';
import { InformationModal } from './notices/InformationModal';
import { PermissionNotice } from './notices/PermissionNotice';
import { PracticeAppRestrictionModal } from './notices/PracticeAppRestrictionModal';
import { VerifyKYCModal } from './notices/VerifyKYCModal';

/** Every window that may open over the table. Each one knows when. */
export const TableModals = () => (
  <>
    <ErrorBoundary fallback={() => null}>
      <BrandModal />
    </ErrorBoundary>
    <InformationModal />
    <LeaveTableDialog />
    <LeaveTableMenu />
    <PermissionNotice />
    <VerifyKYCModal />
    <PracticeAppRestrictionModal />
    <PrivateTableInvite />
  </>
);
