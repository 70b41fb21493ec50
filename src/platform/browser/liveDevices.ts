import { showToast } from '../toast/index.web';

type LiveDevice = 'camera' | 'microphone';

const wordMs = 3000;

/** Why a device does not run, by the name of the browser's error. */
const reasons: Record<string, (device: LiveDevice) => string> = {
  NotAllowedError: (device) => `Your ${device} stays off. You can allow it beside the address bar.`,
  NotFoundError: (device) => `No ${device} was found. You can play on without it.`,
};

const failed = (device: LiveDevice) =>
  `Your ${device} does not start. Another app may be using it.`;

/**
 * Turns a device on, after the browser's own question where it has one. Gives nothing when it stays
 * off; one that stops by itself, as when it is unplugged, is lost.
 */
export async function startDevice(
  device: LiveDevice,
  onLost?: () => void,
): Promise<MediaStream | undefined> {
  try {
    const stream = await navigator.mediaDevices.getUserMedia(
      device === 'microphone' ? { audio: true } : { video: { width: 320, height: 320 } },
    );
    stream.getTracks()[0]?.addEventListener('ended', () => {
      showToast(`Your ${device} has stopped.`, wordMs);
      onLost?.();
    });
    return stream;
  } catch (error) {
    const { name } = error as Error;
    const explain = Object.hasOwn(reasons, name) ? reasons[name] : undefined;
    showToast((explain ?? failed)(device), wordMs);
    return undefined;
  }
}

export function stopDevice(stream: MediaStream | undefined): void {
  for (const track of stream?.getTracks() ?? []) track.stop();
}
