/*
 * Shows the bank account as fixed text once it is verified, and otherwise a form to enter it. What
 * the player types is laid over the stored record; the resulting pair goes through a ban check,
 * whose answer may block the account or demand a declaration. On submit, a needed consent is sent
 * first and the account after it, both inside the work object that the parent passes in, which
 * also decides whether the fields can be edited.
 */
import { useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { IFSC_LENGTH, IFSCRegex } from '@/constants/limits';
import { KYC_STATUS } from '@/constants/serverCodes';
import { ToastMessage } from '@/core/toast';
import { settle } from '@/foundation/http/settle';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { FixedField, TextField } from '@/ui/Field';
import { COLORS } from '@/ui/theme';
import { sendUserConsent } from '../kycApi';
import { verifyBankAccount } from '../verifyDocuments';
import { SubmittedNote } from './SubmittedNote';
import { UserDeclaration } from './UserDeclaration';
import { useBankBan } from './useBankBan';
import type { DocumentWork } from './useDocumentWork';

const textKeys = {
  accountNumber: 'KYC.Text.BankAccountNumber',
  accountPlaceholder: 'KYC.Text.EnterBankAccountNumber',
  noAccount: 'KYC.Text.DefaultAccountNumberError',
  ifsc: 'KYC.Text.BankIFSC',
  ifscPlaceholder: 'KYC.Text.EnterBankIFSC',
  ifscError: 'KYC.Text.DefaultIfscError',
  banned: 'KYC.Text.IfscBannedError',
  declaration: 'KYC.Text.DeclarationText',
  submitted: 'KYC.Text.EditBankDetails',
  panFirst: 'KYC.Text.VerifyPANFirst',
  verify: 'KYC.Text.VerifyBankAccount',
} as const;

/**
 * A text that matches the pattern is still refused when it is longer than IFSC_LENGTH; texts that
 * are too short are left to the pattern.
 */
const isIfsc = (text: string) => text.length <= IFSC_LENGTH && IFSCRegex.test(text);

interface BankFormProps {
  work: DocumentWork;
  /** The bank account waits for the PAN. */
  panStatus: number;
}

/** The bank account that winnings go to. */
export function BankForm({ work, panStatus }: BankFormProps) {
  const texts = useResourceController(textKeys);
  const { bankAccountNumber, bankIFSC } = useAppSelector(
    (state) => state.userKYCReducer.getUserKYCResult,
  );
  // The form is a component of its own, so its typed text, declaration and ban check exist only
  // while the account is not verified.
  return work.status === KYC_STATUS.verified ? (
    <>
      <FixedField label={texts.accountNumber} value={bankAccountNumber} />
      <FixedField label={texts.ifsc} value={bankIFSC} />
    </>
  ) : (
    <Entry work={work} panStatus={panStatus} />
  );
}

function Entry({ work, panStatus }: BankFormProps) {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const { bankAccountNumber, bankIFSC } = useAppSelector(
    (state) => state.userKYCReducer.getUserKYCResult,
  );
  // A new record never takes the place of what the player has typed.
  const [typed, setTyped] = useState<{ accountNumber?: string; ifsc?: string }>({});
  // Only undefined falls back to the record. A field that the player has emptied holds an empty
  // string and stays empty; with || the stored number would jump back in.
  const accountNumber = typed.accountNumber ?? bankAccountNumber;
  const ifsc = typed.ifsc ?? bankIFSC;
  const isTyped = typed.accountNumber !== undefined || typed.ifsc !== undefined;
  // An IFSC that comes from the record is not marked wrong before the player touches the field.
  const isIfscWrong = typed.ifsc !== undefined && !isIfsc(ifsc);
  // The missing number is pointed out only once a well-formed IFSC stands beside it, so a player
  // who begins with the IFSC sees no error halfway through.
  const isAccountMissing = !accountNumber && isTyped && isIfsc(ifsc);
  // The last argument is true only when the player has changed something and both values are fit
  // to be asked about.
  const ban = useBankBan(accountNumber, ifsc, isTyped && !!accountNumber && isIfsc(ifsc));
  const [isDeclared, setIsDeclared] = useState(false);
  const needsDeclaration = ban === 'declaration';

  const send = async () => {
    if (needsDeclaration) {
      const consent = sendUserConsent({ consent: 1, accountNumber, ifsc });
      // Without it the server would not pay out to this account, which has not been sent yet.
      const outcome = await settle(dispatch(consent), async () => false);
      // Handing back the failed outcome ends the submission here, before the account is sent, and
      // lets work.submit deal with it like any other result.
      if (outcome.is !== 'done') return outcome;
    }
    return verifyBankAccount(accountNumber, ifsc);
  };
  // Only a pending PAN stops the account. With the PAN in process, for example, the account can
  // already be sent.
  const submit = () => {
    if (panStatus === KYC_STATUS.pending) ToastMessage({ message: texts.panFirst });
    else work.submit(send, 'KYC.Text.UpdatingBankDetails');
  };

  const bannedNote = ban === 'total' ? texts.banned : undefined;
  // A malformed IFSC is reported before a ban, since the field has room for one note.
  const ifscNote = isIfscWrong ? texts.ifscError : bannedNote;
  // An undefined ban means that the answer is still awaited, so the button stays disabled while
  // the spinner turns. With 'declaration' the form is complete only after the box is ticked; with
  // 'total' the note on the IFSC keeps it incomplete.
  const isComplete = !!accountNumber && !ifscNote && !!ban && (!needsDeclaration || isDeclared);
  return (
    <>
      <TextField
        label={texts.accountNumber}
        placeholder={texts.accountPlaceholder}
        isWrong={isAccountMissing}
        note={isAccountMissing ? texts.noAccount : undefined}
        keyboardType="decimal-pad"
        editable={work.isOpen}
        value={accountNumber}
        onChangeText={(text) => setTyped({ ...typed, accountNumber: text.trim() })}
      />
      <TextField
        label={texts.ifsc}
        placeholder={texts.ifscPlaceholder}
        isWrong={!!ifscNote}
        note={ifscNote}
        autoCapitalize="characters"
        editable={work.isOpen}
        value={ifsc}
        onChangeText={(text) => setTyped({ ...typed, ifsc: text.trim() })}
      />
      {ban === undefined ? <ActivityIndicator color={COLORS.secondary2} /> : null}
      {needsDeclaration ? (
        <UserDeclaration
          declarationText={texts.declaration}
          declarationGiven={isDeclared}
          onPress={() => setIsDeclared(!isDeclared)}
        />
      ) : null}
      {work.isOpen ? (
        <ButtonPrimary
          title={texts.verify}
          size="xxxlg"
          disabled={!work.isReady || !isComplete}
          onPress={submit}
        />
      ) : (
        <SubmittedNote text={texts.submitted} onEdit={work.edit} />
      )}
    </>
  );
}
