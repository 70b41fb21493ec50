import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../foundation/components/Text';
import { ConfigController } from '../../../foundation/config/ConfigController';
import { SIZES } from '../../../foundation/constants/style';
import { getSDKCallbacks } from '../../../foundation/hostCallbacks';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { Logger } from '../../../foundation/logger';
import { useSdkSelector } from '../../../store/hooks';
import { NoticeModal } from './NoticeModal';
import { setPracticeAppModalProperties } from './notices';
import { getAppConfig, judgeLinks, type OutboundLinks } from './outboundLinks';
import { useHasToWait } from './useHasToWait';

const close = () => setPracticeAppModalProperties(false);

function call() {
  getSDKCallbacks()?.handlePracticeAppGiveMissedCallFeature?.(
    sdkLocale.get('Global.Text.VelquaronMissedCallNumber'),
  );
  close();
}

function visit() {
  getSDKCallbacks()?.handlePracticeAppVisitWebsiteRedirection?.();
  close();
}

/** The practice app has no cash games: this says where they are. */
export function PracticeAppRestrictionModal() {
  const notice = useSdkSelector((state) => state.practiceAppRestrictionModalReducer);
  const hasToWait = useHasToWait(notice.isVisible);
  const links = useOutboundLinks();
  return (
    <NoticeModal
      isVisible={notice.isVisible && !hasToWait}
      title={notice.modalTitle}
      message={notice.detailsText}
      buttonTitle={sdkLocale.get('Global.Text.Ok')}
      onPress={close}
    >
      {!links.isContactHidden && <Contact areLinksOff={links.areOff} />}
    </NoticeModal>
  );
}

function useOutboundLinks(): OutboundLinks {
  const [links, setLinks] = useState({ areOff: false, isContactHidden: false });
  useEffect(() => {
    if (ConfigController.isCashApp()) return;
    getAppConfig()
      .then(({ data }) => setLinks(judgeLinks(data)))
      .catch((error) => Logger.write('setAppConfigs catch: ', error));
  }, []);
  return links;
}

function Contact({ areLinksOff }: { areLinksOff: boolean }) {
  const link = (key: string, follow: () => void) => (
    <Text
      weight="bold"
      accessibilityRole={areLinksOff ? undefined : 'link'}
      onPress={areLinksOff ? undefined : follow}
      style={[styles.text, !areLinksOff && styles.link]}
    >
      {sdkLocale.get(key)}
    </Text>
  );
  return (
    <View>
      <Text style={styles.text}>
        {sdkLocale.get('Global.Text.GiveMissedCall')}
        {link('Global.Text.VelquaronMissedCallNumber', call)}
      </Text>
      <Text style={styles.text}>{sdkLocale.get('Global.Text.OR')}</Text>
      <Text style={styles.text}>
        {sdkLocale.get('Global.Text.VisitWebsite')} {link('Global.Text.VelquaronWebsite', visit)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { color: '#ffffff', fontSize: SIZES.s_14, lineHeight: SIZES.s_22, textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
});
