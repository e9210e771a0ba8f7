/** Addresses to log in with. */
export const emails = {
  owner: 'owner@example.com',
  installer: 'installer@example.com',
  plant: 'plant@example.com',
  /** May change every organisation. */
  director: 'director@example.com',
  neighbour: 'neighbour@example.com',
  newcomer: 'newcomer@example.com',
  /** Has not accepted the privacy policy yet. */
  undecided: 'undecided@example.com',
  /** Nobody has given him a menu in the legacy interface. */
  menuless: 'menuless@example.com',
  demoOwner: 'demo@example.com',
  demoInstaller: 'demo-installer@example.com',
};
