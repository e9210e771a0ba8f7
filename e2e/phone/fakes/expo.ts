import { type Reply, send } from './http';
import { phone } from './outside';

const { NativeModule, SharedObject } = globalThis.expo;

// biome-ignore lint/suspicious/noExplicitAny: each package declares its module for itself
const makeModule = (members: object): any => Object.assign(new NativeModule(), members);

const files = new Map<string, string>();

class FileSystemFile extends SharedObject {
  constructor(readonly uri: string) {
    super();
  }
  validatePath() {}
  get exists() {
    return files.has(this.uri);
  }
  info() {
    return { exists: this.exists, size: files.get(this.uri)?.length };
  }
  create() {
    files.set(this.uri, '');
  }
  open(mode: string) {
    if (!this.exists || mode !== 'wa') throw new Error(`Can't be opened: ${mode} ${this.uri}`);
    const writeBytes = (bytes: Uint8Array) =>
      files.set(this.uri, files.get(this.uri) + Buffer.from(bytes).toString('latin1'));
    return { writeBytes, close: () => {} };
  }
  async bytes() {
    return Uint8Array.from(Buffer.from(files.get(this.uri)!, 'latin1'));
  }
  delete() {
    files.delete(this.uri);
  }
  async move(to: FileSystemFile) {
    files.set(to.uri, files.get(this.uri)!);
    files.delete(this.uri);
  }
}

class FileSystemDirectory extends SharedObject {
  constructor(readonly uri: string) {
    super();
  }
  validatePath() {}
  listAsRecords() {
    return [...files.keys()].filter((uri) => uri.startsWith(this.uri)).map((uri) => ({ uri, isDirectory: false }));
  }
}

const downloadFileAsync = (url: string, to: FileSystemFile) =>
  new Promise((resolve, reject) =>
    send({ method: 'GET', url, headers: {} }, (error, reply) => {
      if (reply?.status !== 200) return reject(error ?? new Error(`Status ${reply?.status}`));
      files.set(to.uri, reply.body.toString('latin1'));
      resolve(to.uri);
    }),
  );

class NativeResponse extends SharedObject {
  reply?: Reply;
  address = '';
  get url() {
    return this.address;
  }
  statusText = '';
  redirected = false;
  get status() {
    return this.reply?.status ?? -1;
  }
  get _rawHeaders() {
    return Object.entries(this.reply?.headers ?? {}).map(([name, value]) => [name, String(value)]);
  }
  async text() {
    return this.reply!.body.toString();
  }
  async arrayBuffer() {
    return Uint8Array.from(this.reply!.body).buffer;
  }
  startStreaming() {
    return Uint8Array.from(this.reply!.body);
  }
  cancelStreaming() {}
}

class NativeRequest extends SharedObject {
  constructor(private readonly response: NativeResponse) {
    super();
  }
  start(url: string, { method, headers }: { method: string; headers: [string, string][] }, body?: Uint8Array) {
    return new Promise<void>((resolve, reject) =>
      send({ method, url, headers: Object.fromEntries(headers), body: body && Buffer.from(body) }, (error, reply) => {
        if (error) return reject(error);
        Object.assign(this.response, { address: url, reply });
        resolve();
      }),
    );
  }
  cancel() {}
}

const secrets = new Map<string, string>();

/** The modules of Expo's packages. */
export const expoModules = {
  FileSystem: makeModule({
    FileSystemFile,
    FileSystemDirectory,
    downloadFileAsync,
    documentDirectory: 'file:///documents/',
    cacheDirectory: 'file:///cache/',
    bundleDirectory: 'file:///bundle/',
    appleSharedContainers: {},
    info: () => ({ exists: true, isDirectory: true }),
  }),
  ExpoSecureStore: makeModule({
    getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
    setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
    deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
  }),
  ExpoFetchModule: { NativeRequest, NativeResponse },
  ExpoFontLoader: makeModule({ getLoadedFonts: () => [], loadAsync: async () => {} }),
  ExpoFontUtils: makeModule({}),
  ExpoAsset: makeModule({ downloadAsync: async (url: string) => `file:///cache/${url.split('/').pop()}` }),
  ExpoSplashScreen: makeModule({ preventAutoHideAsync: async () => true, hide() {}, setOptions() {} }),
  ExpoUpdates: makeModule({ isEnabled: false, channel: '', manifestString: null, initialContext: {} }),
  ExpoLocalization: makeModule({
    getLocales: () => [{ languageTag: 'en-GB', languageCode: 'en' }],
    getCalendars: () => [],
  }),
  ExpoCrypto: makeModule({ getRandomValues: (array: Uint8Array<ArrayBuffer>) => void crypto.getRandomValues(array) }),
  ExpoCryptoAES: makeModule({ EncryptionKey: SharedObject, SealedData: SharedObject }),
  ExponentConstants: makeModule({ executionEnvironment: 'standalone', statusBarHeight: 40, manifest: {} }),
  ExpoClipboard: makeModule({ setStringAsync: async () => true }),
  ExpoCamera: makeModule({ scanFromURLAsync: async () => [] }),
  ExponentImagePicker: makeModule({
    async launchImageLibraryAsync() {
      await new Promise((resolve) => setTimeout(resolve, 50));
      phone.onPictures();
      return { canceled: true, assets: null };
    },
  }),
  ExpoImageManipulator: makeModule({}),
  ExpoLocation: makeModule({
    hasServicesEnabledAsync: async () => true,
    getCurrentPositionAsync: async () => ({ coords: { latitude: 52.5, longitude: 13.4 } }),
  }),
  ExpoNavigationBar: makeModule({ setVisibilityAsync: async () => {}, setHidden() {} }),
  ExpoKeepAwake: makeModule({}),
};
