/*
 * Asks for a display name in a modal that the store opens and that offers no close button. A saved
 * name leads to a fresh user summary, then the modal is hidden, and last the event kept in the
 * store is emitted so that the interrupted step goes on. A refused name puts the objection into
 * the error state, which the field shows and answers by taking the focus again.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { getUserSummary } from '@/core/api/userApi';
import { appEventEmitter } from '@/core/appEventEmitter';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { ModalBody } from '@/ui/modals/ModalBody';
import { ModalContainer } from '@/ui/modals/ModalContainer';
import { ModalHeader } from '@/ui/modals/ModalHeader';
import { SIZES } from '@/ui/theme';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { DisplayNameField } from './displayName/DisplayNameField';
import { saveDisplayName } from './displayName/saveDisplayName';
import { isValidNameLength } from './displayNameRules';
import { setUpdateDisplayNameModalVisibility } from './promptActions';
import type { WaitingForName } from './promptReducer';

const textKeys = {
  title: 'DisplayNameModal.Text.EnterDisplayName',
  placeholder: 'DisplayNameModal.Text.UsernamePlaceHolder',
  save: 'DisplayNameModal.Button.Save',
} as const;

/** Lets what has waited for a name go on: whoever asked for it listens. */
function goOn({ eventName, data }: WaitingForName): void {
  // The two belong together, which the compiler cannot follow through the union.
  const emit = appEventEmitter.emit as (event: string, data: object) => void;
  emit(eventName, data);
}

/** Who has no name of their own yet chooses one before they sit down at a table. */
export function DisplayNameModal() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const { isVisible, eventData } = useAppSelector((state) => state.displayNameModalReducer);
  // Comes from the store and not from this component; while it is true neither the button nor the
  // submit key saves.
  const isSaving = useAppSelector((state) => state.updateUserReducer.updateUserInProgress);
  const [name, setName] = useState('');
  const [error, setError] = useState('');

  const save = useOneAtATime(async () => {
    // Resetting first makes a repeated objection count as a change. The field takes the focus when
    // the error changes, and going from one text straight to the same text would not trigger it.
    setError('');
    // Without an objection there is nothing to show under the field; saveDisplayName has then
    // already handed the outcome to tellUnsettled.
    const { isSaved, objection = '' } = await saveDisplayName(name.trim());
    if (!isSaved) return setError(objection);
    tellCleverTap(ANALYTIC_EVENTS.CleverTap.displayNameEnforcementOnJoin);
    // Both dispatches are awaited, so listeners to the event run only after the summary request
    // and the hiding of the modal have finished.
    await dispatch(getUserSummary());
    await dispatch(setUpdateDisplayNameModalVisibility(false));
    if (eventData) goOn(eventData);
  });
  const canSave = !isSaving && isValidNameLength(name);
  return (
    <ModalContainer isVisible={isVisible} containerStyle={styles.frame}>
      <ModalHeader title={texts.title} removeCloseOption />
      <ModalBody customStyle={styles.body}>
        <DisplayNameField
          error={error}
          onChangeText={setName}
          onSubmitEditing={() => {
            // Disabling the button does not stop the keyboard's submit key, so the same condition
            // is checked here.
            if (canSave) void save();
          }}
          placeholder={texts.placeholder}
          value={name}
        />
        <ButtonPrimary title={texts.save} size="xxlg" disabled={!canSave} onPress={save} />
      </ModalBody>
    </ModalContainer>
  );
}

const styles = StyleSheet.create({
  frame: { width: '90%' },
  body: { gap: SIZES.s_16 },
});
