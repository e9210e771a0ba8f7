import { passwordFormat } from '@/core/session/passwordCodec';
import { emails } from './plant/emails';
import { clearPassword } from './plant/seedPeople';
import { stationIds } from './plant/seedStations';
import { type Simulator, startSimulator } from './server';

let simulator: Simulator;
beforeAll(async () => {
  simulator = await startSimulator({ port: 0, devicePort: 0, quiet: true, time: Date.parse('2026-06-10T11:00Z') });
});
afterAll(() => simulator.close());
beforeEach(() => order({ reset: true }));

async function order(orders: object, headers = {}) {
  const response = await fetch(`${simulator.url}/simulator/orders`, {
    method: 'POST',
    headers,
    body: JSON.stringify(orders),
  });
  return response.status;
}

async function call(token: string, method: string, path: string, body?: unknown) {
  const response = await fetch(`${simulator.url}/gen2api${path}`, {
    method,
    headers: { token, 'Content-Type': 'application/json' },
    body: body === undefined ? undefined : JSON.stringify(body),
  });
  return response.json();
}

const password = passwordFormat(clearPassword);
const logIn = async (email: string, pwd = password) =>
  (await call('', 'POST', '/app/user/login', { account: email, pwd })).body?.[0] as string;
const codeFor = async (email: string) =>
  (await (await fetch(`${simulator.url}/simulator/state?email=${email}`)).json()).code as string;

const { lane, farm, barn, cottage, school, workshop, plot, demo } = stationIds;

it.each([
  ['owner', [lane, farm, barn, cottage, plot]],
  ['plant', [school, workshop]],
  ['demoOwner', [demo]],
  ['newcomer', []],
] as const)('shows the %s only their stations', async (who, expected) => {
  const token = await logIn(emails[who]);
  const { body } = await call(token, 'GET', '/app/owner/station/myList?searchFilter=');
  expect(body.map(({ _id }: { _id: string }) => _id).sort()).toEqual([...expected].sort());
  const foreign = Object.values(stationIds).find((id) => !expected.some((own) => own === id));
  const refused = await call(token, 'GET', `/pc/distributor/station/stationCurrentInfo/${foreign}/system`);
  expect(refused).toMatchObject({ successful: false, info: { description: 'Station not found' } });
});

it('lets members of an organisation change all of a station but the organisation, and visitors nothing', async () => {
  const { facts } = simulator.plant.stations.find(({ id }) => id === school)!;
  const before = facts.ownerEmail;
  const edit = async (token: string, query: object) => {
    const address = new URLSearchParams({ stationId: school, orgId: facts.organisationId, ...query });
    const form = { ...facts.form, name: 'New School' };
    return (await call(token, 'POST', `/app/distributor/station/edit?${address}`, form)).successful;
  };
  const member = await logIn(emails.plant);
  expect([await edit(member, { orgId: 'org-2' }), facts.form.name]).toEqual([false, 'Riverside School']);
  expect([await edit(member, {}), facts.form.name, facts.ownerEmail]).toEqual([true, 'New School', before]);
  expect([await edit(member, { ownerEmail: '' }), facts.ownerEmail]).toEqual([true, '']);
  simulator.plant.accountOf(emails.plant)!.roleType = 'VISITOR';
  expect(await edit(member, {})).toBe(false);
  expect((await call(member, 'GET', '/app/user/getPermission')).body.readOnly).toContain('station_info_edit');
});

it('lets nobody in without the right password or after the session has ended', async () => {
  expect(await logIn(emails.owner, passwordFormat('wrong'))).toBeUndefined();
  const token = await logIn(emails.owner);
  expect((await call(token, 'GET', '/app/user/userdetail')).body.account).toBe(emails.owner);
  await order({ expire: true });
  expect(await call(token, 'GET', '/app/user/userdetail')).toMatchObject({ info: { code: 'error.10004' } });
});

it('lets guests look but not change', async () => {
  const shared = await logIn(emails.owner);
  const isDeleted = async (token: string, serial: string) => {
    const { device } = simulator.plant.device((each) => each.serial === serial)!;
    return (await call(token, 'GET', `/app/owner/station/device/delete?deviceId=${device.id}`)).successful;
  };
  expect(await isDeleted(shared, 'A100240000312045')).toBe(false);
  const hiding = { sn: 'A100240000312045', errorIds: ['E01'] };
  expect(await call(shared, 'POST', '/pc/distributor/alarm/editAlarmFilter', hiding)).toMatchObject({
    successful: false,
  });
  expect(await isDeleted(await logIn(emails.demoOwner), 'A110240000731055')).toBe(false);
  expect(await isDeleted(shared, 'A110240001740056')).toBe(true);
});

it('has one set of registers for the cloud and the device itself', async () => {
  const sn = 'A110240000130045';
  const token = await logIn(emails.owner);
  const { station, device } = simulator.plant.device(({ serial }) => serial === sn)!;
  const bank = simulator.plant.registers.of(station, device);
  const read = async () => (await call(token, 'POST', `/pc/remote/query/params?sn=${sn}`, ['25103'])).body;

  bank.write(25103, [321]);
  expect(await read()).toMatchObject({
    25103: '0141',
    11028: station.now!.inverters[0].toString(16).toUpperCase().padStart(8, '0'),
  });

  const paramList = [
    { registerStart: 25103, registerEnd: 25103, value: '01F4' },
    { registerStart: 53007, registerEnd: 53013, value: '0001' },
  ];
  await call(token, 'POST', '/iot/direct/sendCmd', { cmdId: 'one', paramList, sn });
  const result = () => call(token, 'GET', `/iot/direct/recvCmdResult?cmdId=one&sn=${sn}`);
  expect((await result()).body).toBe('PENDING');
  expect((await result()).body).toMatchObject({ 25103: 1, 53007: 0, 53013: 0 });
  expect(bank.value(25103)).toBe(500);

  expect(simulator.plant.operations).toMatchObject([
    { serial: sn, operator: emails.owner, values: { 25103: '01F4', 53007: '0001' } },
  ]);

  bank.write(25103, [7]);
  await order({ reset: true });
  expect(bank.value(25103)).toBe(500);
  expect(bank.text(10000)).toBe(sn);
});

it('marks the periods of a time-of-use plan in the charts from its day on', async () => {
  const sn = 'A110240001740056';
  const token = await logIn(emails.owner);
  const period = { 53071: '0001', 53073: '0001', 53074: '081E', 53075: '1100', 53076: '0402' };
  const params = [period, { ...period, 53072: '0001', 53073: '0000' }];
  await call(token, 'POST', '/tou/cmd', { cmdId: 'plan', params, sn, 53070: '0001', interval: 30 });
  const status = async () => (await call(token, 'GET', `/tou/cmd/status/${sn}`)).body;
  expect([await status(), await status()]).toEqual(['SENDING', 'SUCCESS']);
  expect((await call(token, 'GET', `/tou/cmd/${sn}`)).body).toEqual({ params, interval: 30 });
  const changed = { ...period, 53072: '0001', 53074: '1200' };
  await call(token, 'POST', '/tou/cmd', { cmdId: 'next', params: [{ ...changed, 53073: '0000' }], sn, interval: 15 });
  const held = [period, { ...changed, 53073: '0000' }];
  expect((await call(token, 'GET', `/tou/cmd/${sn}`)).body).toEqual({ params: held, interval: 15 });
  const marked = async (date: string) => {
    const query = `stationId=${lane}&date=${date}&dateType=DAY`;
    return (await call(token, 'GET', `/app/owner/station/statistics/station/new?${query}`)).body.toUModeArrayList;
  };
  expect(await marked('2026-06-10')).toEqual([{ modeCode: 'BATTERY_CHARGE', timeArray: ['08:30:00-17:00:00'] }]);
  expect(await marked('2026-06-09')).toEqual([]);
});

it('registers an owner with the code that went out by e-mail, once', async () => {
  const account = 'fresh@example.com';
  const form = { account, pwd: password, repeatPassword: password };
  await call('', 'GET', `/app/user/email?account=${account}&codeType=REGISTER_USER`);
  const mailCode = await codeFor(account);
  const wrong = { ...form, mailCode: '000000' };
  expect((await call('', 'POST', '/app/user/register/by_email', wrong)).successful).toBe(false);
  expect((await call('', 'POST', '/app/user/register/by_email', { ...form, mailCode })).successful).toBe(true);
  expect((await call('', 'POST', '/app/user/register/by_email', { ...form, mailCode })).successful).toBe(false);
  expect(await logIn(account)).toBeDefined();
});

it('fails as it is told, and is steered by this machine only', async () => {
  await order({ fail: [{ path: '/check_token', times: 1, code: 'error.1', description: 'Out of order' }] });
  expect(await call('', 'GET', '/common/check_token')).toMatchObject({ info: { description: 'Out of order' } });
  expect(await call('', 'GET', '/common/check_token')).toMatchObject({ successful: true, body: false });
  expect(await order({ expire: true }, { Origin: 'http://elsewhere.example' })).toBe(403);
});

it('hides alarm codes of a device from lists and counts, and ends an arc fault when told to', async () => {
  const token = await logIn(emails.installer);
  const sn = 'A100240000312045';
  const alarms = async () => {
    const query = { alarmStatus: 'CURRENT', pageNo: 1, pageSize: 50 };
    const { body: list } = await call(token, 'POST', '/app/distributor/alarm/queryalarm', query);
    const { body: counts } = await call(token, 'POST', '/app/distributor/alarm/queryalarmstatistics', query);
    expect(counts.currentAlarmCount).toBe(list.content.length);
    return list.content
      .filter((row: { deviceSN: string }) => row.deviceSN === sn)
      .map((row: { alarmId: string }) => row.alarmId);
  };
  expect(await alarms()).toEqual(['E30', 'E01']);
  await call(token, 'POST', '/pc/distributor/alarm/editAlarmFilter', { sn, errorIds: ['E01'] });
  expect(await alarms()).toEqual(['E30']);
  const paramList = [{ registerStart: 21301, registerEnd: 21301, value: '0001' }];
  await call(token, 'POST', '/iot/direct/sendCmd', { sn, cmdId: 'clear', paramList });
  expect(await alarms()).toEqual([]);
});

it('draws documents that run no scripts and stand in no other file’s place', async () => {
  const serial = simulator.plant.stations[0].devices[0].serial;
  const locale = encodeURIComponent('<script>/</script>');
  const page = await fetch(`${simulator.url}/app.html?type=autotest&sn=${serial}&locale=${locale}`);
  expect(page.headers.get('Content-Security-Policy')).toBe("script-src 'none'");
  expect(await page.text()).not.toContain('<script>');
  await order({ clock: { time: simulator.plant.clock.now() + 10_000 } });
  const other = await fetch(`${simulator.url}/none.js`);
  expect(other.headers.get('Content-Type')).not.toBe('application/pdf');
});

describe('the legacy interface', () => {
  const ask = async (token: string, method: string, path: string, body?: object) => {
    const response = await fetch(`${simulator.url}/api${path}`, {
      method,
      headers: { Authorization: token, 'Content-Type': 'application/json' },
      body: body && JSON.stringify(body),
    });
    return response.json();
  };
  const enter = async (email: string) => (await ask('', 'POST', '/sys/login/manager', { email, password })).data;

  it('gives a session with the menu that opens its home', async () => {
    const { token, sysUserVO, orgVO, roleMenuList } = await enter(emails.installer);
    expect([sysUserVO.roleType, roleMenuList[0].url]).toEqual([2, '/pages/statistics/overview']);
    expect((await ask(token, 'GET', `/sys/sysOrg/get?id=${orgVO.id}`)).data).toEqual(orgVO);
    await order({ expire: true });
    expect(await ask(token, 'POST', '/sys/login/menu')).toMatchObject({ code: '3010022', data: null });
  });

  it('tells the same of stations and devices as the current one', async () => {
    const { token } = await enter(emails.owner);
    const { data } = await ask(token, 'GET', '/sys/basePowerStationInfo/getUserAndStationEntityPageList?pageSize=2');
    const { body } = await call(token, 'GET', '/app/owner/station/myList?searchFilter=');
    expect([data.pageVO.total, data.pageVO.pages]).toEqual([body.length, 3]);
    expect(data.pageVO.data.map(({ name }: { name: string }) => name)).toEqual([
      body[0].stationName,
      body[1].stationName,
    ]);

    const sn = 'A110240000130045';
    const { station, device } = simulator.plant.device(({ serial }) => serial === sn)!;
    simulator.plant.registers.of(station, device).write(28004, [1840]);
    const values = await ask(token, 'GET', `/sys/deviceSetting/getDeviceData?sn=${sn}`);
    expect(values).toMatchObject({ code: '200', data: { run_status: 2, firstundervoltagevalue: 1840 } });
  });
});
