import { showSystemAlert } from '#/platform/systemDialog/showSystemAlert';
import { inSystemLanguage } from '#/platform/systemDialog/systemLanguage';
import { adTrackingStandIn, contactsStandIn, fixedSource, notificationsStandIn } from './standInSources';
import { type PermissionSource, PermissionStatus, type SystemPermission } from './types';

const STATUS_BY_STATE = {
  granted: PermissionStatus.GRANTED,
  prompt: PermissionStatus.DENIED,
  denied: PermissionStatus.BLOCKED,
} as const;

const DEVICE_KINDS = { camera: 'videoinput', microphone: 'audioinput' } as const;

function mediaSource(name: 'camera' | 'microphone', constraints: MediaStreamConstraints): PermissionSource {
  async function check() {
    if (!navigator.mediaDevices) return PermissionStatus.UNAVAILABLE;
    const devices = await navigator.mediaDevices.enumerateDevices();
    if (!devices.some(({ kind }) => kind === DEVICE_KINDS[name])) return PermissionStatus.UNAVAILABLE;
    // Some browsers do not tell. They ask when the device is opened.
    const answer = await navigator.permissions.query({ name }).catch(() => null);
    return STATUS_BY_STATE[answer?.state ?? 'prompt'];
  }

  async function request() {
    try {
      const stream = await navigator.mediaDevices.getUserMedia(constraints);
      for (const track of stream.getTracks()) track.stop();
      return PermissionStatus.GRANTED;
    } catch (error) {
      if (!(error instanceof DOMException && error.name === 'NotAllowedError')) return PermissionStatus.UNAVAILABLE;
      return (await check()) === PermissionStatus.BLOCKED ? PermissionStatus.BLOCKED : PermissionStatus.DENIED;
    }
  }

  return { check, request };
}

async function checkLocation() {
  const answer = await navigator.permissions?.query({ name: 'geolocation' }).catch(() => null);
  return STATUS_BY_STATE[answer?.state ?? 'prompt'];
}

const explainSiteSettings = () =>
  showSystemAlert({
    title: inSystemLanguage('Site settings', '網站設定'),
    message: inSystemLanguage(
      'Allow the camera, microphone or location under the icon at the start of the address bar.',
      '請按網址列開頭的圖示，允許使用相機、咪高風或位置。',
    ),
    confirmLabel: inSystemLanguage('OK', '好'),
  });

/** Some browsers ask by no more than an icon, which is easily missed. */
const TIME_TO_SEE_THE_QUESTION = 10_000;

/** A browser asks when the position is read. A reading that fails for another reason has its own message. */
function requestLocation() {
  const hint = setTimeout(explainSiteSettings, TIME_TO_SEE_THE_QUESTION);
  return new Promise<PermissionStatus>((resolve) =>
    navigator.geolocation.getCurrentPosition(
      () => resolve(PermissionStatus.GRANTED),
      ({ code, PERMISSION_DENIED }) =>
        resolve(code === PERMISSION_DENIED ? PermissionStatus.BLOCKED : PermissionStatus.GRANTED),
      { timeout: 1000, maximumAge: Number.POSITIVE_INFINITY },
    ),
  ).finally(() => clearTimeout(hint));
}

export const sources: Record<SystemPermission, PermissionSource> = {
  Camera: mediaSource('camera', { video: true }),
  Microphone: mediaSource('microphone', { audio: true }),
  Contacts: contactsStandIn,
  Location: { check: checkLocation, request: requestLocation },
  Notifications: notificationsStandIn,
  Storage: fixedSource(PermissionStatus.GRANTED),
  Bluetooth: fixedSource(PermissionStatus.UNAVAILABLE),
  AdTracking: adTrackingStandIn,
};

/** A page cannot open the browser's settings. It says where they are, and asks again what it asked itself. */
export async function openSettings(): Promise<void> {
  const [camera, microphone, place, notifications] = await Promise.all(
    [sources.Camera, sources.Microphone, sources.Location, sources.Notifications].map((source) => source.check()),
  );
  if (notifications === PermissionStatus.BLOCKED) await notificationsStandIn.ask();
  if ((await contactsStandIn.check()) === PermissionStatus.BLOCKED) await contactsStandIn.ask();
  if ([camera, microphone, place].includes(PermissionStatus.BLOCKED)) await explainSiteSettings();
  // As on a phone, the app hears that the customer is back from the settings.
  document.dispatchEvent(new Event('visibilitychange'));
}
