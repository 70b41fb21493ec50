import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useScreenParameters } from '@/components/useScreenParameters';
import type { ROUTES } from '@/constants/routes';
import { PROFILE_MODALS } from '@/constants/tooltips';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { getAppKycConfig } from '@/core/api/appConfigApi';
import { getUserDetails } from '@/core/api/userApi';
import { Logger } from '@/core/logger';
import { getUserKYC } from '@/kyc/kycApi';
import { useResourceController } from '@/locale';
import { useAppDispatch, useAppSelector } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { ChoiceField, TextField } from '@/ui/Field';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { appImages } from '@/ui/images/appImages';
import { PlayerAvatar } from '@/ui/PlayerAvatar';
import { SIZES } from '@/ui/theme';
import { codeToLanguage } from '@/ui/theme/languages';
import { noop } from '@/utils/callbacks';
import { ChangeLanguage } from './ChangeLanguage';
import { HomeStateField } from './HomeStateField';
import { useProfileForm } from './useProfileForm';

const textKeys = {
  name: 'EditProfile.Text.Name',
  mobile: 'EditProfile.Text.MobileNumber',
  email: 'EditProfile.Text.EmailID',
  language: 'EditProfile.Text.Language',
} as const;

/** What others see of the player, how to reach them, and the language they read. */
export function EditProfile() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const mobile = useAppSelector((state) => state.userDetailsReducer.userDetails.mobile);
  const { name, setName, nameError, email, setEmail, emailError, save } = useProfileForm();
  useEffect(() => {
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.SupportProfileScreenLoad);
    dispatch(getUserDetails()).catch(noop);
    dispatch(getUserKYC()).catch(noop);
    dispatch(getAppKycConfig()).catch((error) =>
      Logger.write('Error while fetching kyc config in EditProfile', error),
    );
  }, [dispatch]);
  return (
    <FullScreenGradient>
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <View style={styles.avatar}>
          <PlayerAvatar size={SIZES.s_100} />
        </View>
        <TextField
          label={texts.name}
          note={nameError}
          placeholder="Enter Your Name"
          value={name}
          onChangeText={setName}
        />
        <TextField label={texts.mobile} editable={false} value={`+91-${mobile ?? ''}`} />
        <TextField
          label={texts.email}
          note={emailError}
          placeholder="Enter your email id"
          keyboardType="email-address"
          textContentType="emailAddress"
          autoCapitalize="none"
          value={email}
          onChangeText={setEmail}
        />
        <LanguageField label={texts.language} />
        <HomeStateField />
        <View style={styles.save}>
          <ButtonPrimary title="SAVE PROFILE" size="xxxlg" fullWidth onPress={() => void save()} />
        </View>
      </ScrollView>
    </FullScreenGradient>
  );
}

function LanguageField({ label }: { label: string }) {
  const language = useAppSelector((state) => state.langReducer.appLanguage);
  const parameters = useScreenParameters<typeof ROUTES.EditProfile>();
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    if (parameters.modal === PROFILE_MODALS.language) setIsOpen(true);
  }, [parameters]);
  return (
    <>
      <ChoiceField
        label={label}
        value={codeToLanguage[language]?.display ?? ''}
        icon={<Image source={appImages.downArrow} style={styles.arrow} resizeMode="contain" />}
        onPress={() => setIsOpen(true)}
      />
      <ChangeLanguage isVisible={isOpen} handleModalClose={() => setIsOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: SIZES.s_16, padding: SIZES.s_16 },
  avatar: { alignItems: 'center' },
  arrow: { width: SIZES.s_14, height: SIZES.s_14 },
  save: { flexDirection: 'row', marginTop: SIZES.s_8 },
});
