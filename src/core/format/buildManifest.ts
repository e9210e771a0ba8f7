/** What the build tells of itself; the script version counts the over-the-air updates. */
const buildManifest = { updates: { version: '1' } };

export default buildManifest;
