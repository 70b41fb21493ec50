import app from '../../../app.json';

const { updates } = app.expo as { updates?: { url?: string; codeSigningCertificate?: string } };

// The library checks each script against this certificate, and runs anything where there is none.
it('a build that fetches scripts can tell whose they are', () => {
  const runsAnything = !!updates?.url && !updates.codeSigningCertificate;
  expect(runsAnything).toBe(false);
});
