import { expo } from '../../../app.json';

/** The configuration of a package whose build names these updates. */
function configure(updates?: object) {
  process.env.EXPO_PUBLIC_BUILD = JSON.stringify({ updates });
  let configured: unknown;
  jest.isolateModules(() => {
    configured = require('../../../app.config')({ config: expo });
  });
  return configured;
}
afterAll(() => {
  delete process.env.EXPO_PUBLIC_BUILD;
});

const url = 'https://scripts.example/manifest';
const codeSigningCertificate = './scripts.pem';

// The library checks each script against this certificate, and runs anything where there is none.
it('a build that fetches scripts can tell whose they are', () => {
  expect(configure()).not.toHaveProperty('updates');
  expect(() => configure({ url })).toThrow('need a certificate');
  expect(configure({ url, codeSigningCertificate })).toMatchObject({
    updates: { url, codeSigningCertificate },
  });
});
