/*
 * Covers the rules that decide whether an update is offered, how urgent it is and where its
 * package comes from. Remote configuration is replaced by a fake that knows a single key, and each
 * test starts with no offers in it.
 */
import { firebaseService } from '@/core/services/firebaseService';
import { isScriptTooOld } from './mandatoryScript';
import {
  getFirebaseCurrentVersionUpdateDetails,
  getValidUpdateDetails,
  getVersionDiff,
} from './updateVersionHelpers';

const ownApk = 'https://localhost:4002/app/downloads/Velquaron.apk';

function offerRemotely(offers: object) {
  jest.spyOn(firebaseService, 'remoteConfigGetValue').mockImplementation((key) => {
    // Any other key reads as unset, with the source static, so the package path and the mandatory
    // limit do not come from a remote value here.
    const text = key === 'app_version_update_config' ? JSON.stringify(offers) : '';
    const source = text ? 'remote' : 'static';
    return { source, text, number: Number(text), boolean: text === 'true' };
  });
}

beforeEach(() => offerRemotely({}));

it.each([
  ['5.2.1', '5.6.0', 4],
  ['5.1.0', '5.4.0', 3],
  ['5.9.0', '6.3.1', 3],
  ['5.9.0', '6.0.0', 0],
  ['5.12.0', '5.15.0', 0],
  ['5.2.1', 'next', Number.NaN],
])('from %s to %s the distance is %d', (installed, offered, distance) => {
  expect(getVersionDiff(installed, offered)).toBe(distance);
});

const update = {
  versionName: '5.5.0',
  versionCode: 500,
  releaseNotes: '',
  releaseNotesUrl: '',
  isMandatoryUpdate: false,
  downloadUrl: '',
};

const ownLink = 'https://localhost:4003/new.apk';
const good = '?se=2999-01-01T00:00:00Z';

it.each([
  ['a signed link that is over', `${ownLink}?se=2020-01-01T00:00:00Z`, ownApk],
  ['a link without an end', ownLink, ownApk],
  ['a link that is still good', ownLink + good, ownLink + good],
  ['a link to a host of others', `https://packages.example/new.apk${good}`, ownApk],
])('takes the package of %s from the right place', (_which, downloadUrl, expected) => {
  const details = getValidUpdateDetails('5.2.1', { ...update, downloadUrl });
  expect(details.downloadUrl).toBe(expected);
});

// 5.5.0 is 3 ahead of 5.2.1 and 5.6.0 is 4 ahead, so this holds only while the limit in force lies
// above 3 and is at most 4.
it('makes an update a must for whoever is too far behind', () => {
  expect(getValidUpdateDetails('5.2.1', update).isMandatoryUpdate).toBe(false);
  const newest = { ...update, versionName: '5.6.0' };
  expect(getValidUpdateDetails('5.2.1', newest).isMandatoryUpdate).toBe(true);
});

it('offers what remote configuration names for the installed version alone', () => {
  offerRemotely({ '5.2.1': { versionName: '5.6.0', versionCode: 500 } });
  expect(getFirebaseCurrentVersionUpdateDetails('5.2.1')).toMatchObject({
    versionCode: 500,
    isMandatoryUpdate: true,
    downloadUrl: ownApk,
  });
  expect(getFirebaseCurrentVersionUpdateDetails('5.3.0')).toBeUndefined();
  // Every plain object inherits a constructor, which must not pass for an offer.
  expect(getFirebaseCurrentVersionUpdateDetails('constructor')).toBeUndefined();
});

// The rows with 454 and 455 hold for a bundle version of 454. A demand of 0 counts as none, and
// one for another app version is ignored.
it.each([
  [{}, false],
  [{ '5.6.0': 0 }, false],
  [{ '5.6.0': 454 }, false],
  [{ '5.7.0': 455 }, false],
  [{ '5.6.0': 455 }, true],
  [{ '5.6.0': 'newest' }, true],
])('a script is demanded by %j: %s', (demanded, expected) => {
  expect(isScriptTooOld(demanded, '5.6.0')).toBe(expected);
});
