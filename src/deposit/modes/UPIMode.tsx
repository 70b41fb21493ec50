/*
 * Builds the UPI section from the apps that are both offered and installed, plus a row that leads
 * to the UPI ID form where the config allows it. A tap on an app goes to choose from
 * useAppPayment; the same hook names the unsteady app for which the downtime sheet opens, and that
 * sheet can still pay through payWithApp. The rows are mounted at once but stay hidden behind a
 * spinner until they are ready to show together.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { ROUTES } from '@/constants/routes';
import { readRemoteJson } from '@/core/remoteConfig';
import { lookUp } from '@/foundation/lookUp';
import { useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { Icon } from '@/ui/icons/Icon';
import { Spinner } from '@/ui/Spinner';
import { SIZES } from '@/ui/theme';
import { useLater } from '@/utils/useLater';
import type { InstalledUpiApp, PaymentDowntimes, PaymentMethod } from '../depositRecords';
import type { PayingProps } from './deposit';
import { ModeRow, Ruled } from './ModeRow';
import { reportChoice, reportStep } from './reports';
import { Section } from './Section';
import { UPIIntentContent } from './UPIIntentContent';
import { UpiDowntimeModal } from './UpiDowntimeModal';
import { useAppPayment } from './useAppPayment';

const textKeys = {
  title: 'AddCash.UPI.title',
  payById: 'AddCash.UPI.PayWithRegisteredID',
} as const;

/**
 * Applied after matching, so offered apps that are not installed use up no place: with six offered
 * and five of them installed, the first four installed ones show.
 */
const MOST_APPS = 4;
const ICON_PATIENCE_MS = 1000;

interface UPIModeProps extends PayingProps {
  data?: PaymentMethod[];
  downtimes?: PaymentDowntimes['upi'];
}

/** The apps that the gateway offers and this phone has, in the gateway's order. */
const appsToOffer = (
  offered: readonly PaymentMethod[],
  installed: readonly InstalledUpiApp[],
): InstalledUpiApp[] =>
  offered
    .flatMap(({ paymentMethod }) =>
      installed.filter(({ packageName }) => packageName === paymentMethod).slice(0, 1),
    )
    .slice(0, MOST_APPS);

export function UPIMode({ data, downtimes = {}, ...deposit }: UPIModeProps) {
  const { amount, promotionCode } = deposit;
  const texts = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  const installed = useAppSelector(
    (state) => state.paymentReducer.installedUPIPackages.installedUPIPackagesData,
  );
  // Collecting by UPI ID counts as disabled until the config says otherwise, so that row does not
  // show by default.
  const { isUpiCollectDisabled = true } = useAppSelector(
    (state) => state.appConfigReducer.appConfig,
  );
  // The function form reads the names once, on mount; they stay the same for as long as the
  // section lives.
  const [names] = useState(() => readRemoteJson('upi_app_name_mapping'));
  const { choose, payWithApp, unsteadyApp, close } = useAppPayment(deposit, downtimes);
  const icons = useIcons();

  // Only opens the form with the amount and the code; no payment begins here.
  const payById = () => {
    openScreen(ROUTES.PaymentUPI, { promotionCode, amount });
    reportStep({ toScreen: 'UPI ID Form' });
    reportChoice({ method: 'upi', amount, paymentInstrument: 'UPI ID' });
  };

  // The early returns stand below the hooks, which have to run on every render.
  if (!data) return null;
  const apps = appsToOffer(data, installed ?? []);
  if (apps.length === 0 && isUpiCollectDisabled) return null;
  // Null means that the installed apps are not known yet, which is not the same as none. With a
  // known list and no match there is no icon to wait for, so the UPI ID row shows at once; while
  // the list is null, the timer decides.
  const isLoaded = icons.areLoaded || (installed !== null && apps.length === 0);
  // Hidden rows keep their place and stay mounted, which lets their icons load, and they take no
  // taps meanwhile. Only the last app's icon reports its end, so it speaks for the whole list.
  return (
    <Section title={texts.title} amount={amount} paymentMode="upiIntent">
      <View style={!isLoaded && styles.hidden}>
        <Ruled>
          {apps.map((app, index) => {
            // Any downtime entry brings a warning, but only isDisabled stops the row from being
            // tapped.
            const downtime = lookUp(downtimes, app.packageName);
            return (
              <UPIIntentContent
                key={app.packageName}
                app={app}
                appName={lookUp(names, app.packageName) ?? app.appName}
                isAppDisabled={downtime?.isDisabled}
                showAlert={downtime !== undefined}
                downtimeMessage={downtime?.message}
                handleUpiSelection={choose}
                onIconEnd={index === apps.length - 1 ? icons.tellLoaded : undefined}
              />
            );
          })}
        </Ruled>
        {isUpiCollectDisabled ? null : (
          <ModeRow
            icon={<Icon pngIcon name="UPIDefault" iconStyle={styles.icon} />}
            title={texts.payById}
            isLink
            onPress={payById}
          />
        )}
      </View>
      {isLoaded ? null : (
        <View style={StyleSheet.absoluteFill}>
          <Spinner color="#CDA777" />
        </View>
      )}
      <UpiDowntimeModal
        {...deposit}
        selectedDowntimeUpi={unsteadyApp}
        handleClose={close}
        payWithApp={(packageName) => void payWithApp(packageName)}
      />
    </Section>
  );
}

/** The rows show together, once their icons are there; a slow network holds them up for a moment only. */
function useIcons() {
  const [areLoaded, setAreLoaded] = useState(false);
  const later = useLater();
  // The last icon and this timer set the same flag, whichever comes first, and nothing sets it
  // back. What later returns serves as the effect's cleanup.
  useEffect(() => later(() => setAreLoaded(true), ICON_PATIENCE_MS), [later]);
  return { areLoaded, tellLoaded: () => setAreLoaded(true) };
}

const styles = StyleSheet.create({
  hidden: { opacity: 0, pointerEvents: 'none' },
  icon: { width: SIZES.s_32, height: SIZES.s_32 },
});
