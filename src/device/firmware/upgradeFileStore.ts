import { openDatabase } from '@/platform/database';
import { createLog } from '@/platform/log';

const log = createLog('upgradeFileStore');

type FirmwareType = 'ARM' | 'DSP';

let database: ReturnType<typeof openDatabase> | undefined;

/** Opened by whoever first needs it, and for good. */
function files(): ReturnType<typeof openDatabase> {
  database ??= openDatabase('file').catch((problem) => {
    database = undefined;
    throw problem;
  });
  return database;
}

async function logged(what: string, statement: () => Promise<unknown>): Promise<void> {
  try {
    await statement();
    log.info(`${what}: done`);
  } catch (problem) {
    log.warn(`${what}:`, problem);
  }
}

const columns = [
  'id INTEGER PRIMARY KEY AUTOINCREMENT',
  'file_type VARCHAR',
  'current_version VARCHAR',
  'main_version INTEGER',
  'sub_version INTEGER',
  'device_type VARCHAR',
  'file_name VARCHAR',
  'file_path VARCHAR',
  'create_time VARCHAR',
  'bin_size VARCHAR',
  'bin_desc VARCHAR',
];

const newest = (condition: string) =>
  `SELECT file_path AS path FROM files WHERE file_type = ? AND device_type LIKE ? AND ${condition} ORDER BY id DESC LIMIT 1`;

/** The phone's table of firmware files. Whoever writes to it reads in the log how that went. */
export const upgradeFileStore = {
  createTable: () =>
    logged('create table', async () => (await files()).execAsync(`CREATE TABLE IF NOT EXISTS files (${columns})`)),

  /** The device types are codes of two characters, joined by "_". */
  InsertFile: (
    type: FirmwareType,
    mainVersion: number,
    subVersion: number,
    deviceType: string,
    fileName: string,
    filePath: string,
    createTime: string,
  ) =>
    logged('insert', async () =>
      (await files()).runAsync(
        `INSERT INTO files (file_type, main_version, sub_version, device_type, file_name, file_path, create_time)
         VALUES (?, ?, ?, ?, ?, ?, ?)`,
        [type, mainVersion, subVersion, deviceType, fileName, filePath, createTime],
      ),
    ),

  listFiles: () =>
    logged('list', async () => {
      for (const row of await (await files()).getAllAsync('SELECT * FROM files')) log.info(JSON.stringify(row));
    }),

  deleteFiles: () => logged('delete', async () => (await files()).runAsync('DELETE FROM files')),

  /**
   * The file for a device that was stored last among those with a newer main version, else among those with a newer sub
   * version, whatever their main version.
   */
  async getUpgradeFile(
    type: FirmwareType,
    mainVersion: number,
    subVersion: number,
    deviceKey: string,
  ): Promise<{ path: string } | null> {
    const find = async (condition: string, version: number) =>
      (await files()).getFirstAsync<{ path: string }>(newest(condition), [type, `%${deviceKey}%`, version]);
    const found = await find('main_version > ?', mainVersion);
    return found?.path ? found : find('sub_version > ?', subVersion);
  },
};
