import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { closeTcp } from '@/device/link/TcpClient';
import { createLog } from '@/platform/log';
import { subscribe } from '@/platform/network';
import { openUdp } from '@/platform/udp';
import { type DiscoveredModule, readModule } from './readModule';

const log = createLog('discovery');

const query = 'Query PV Inverter Module Info?';
const everybody = '255.255.255.255';
const queryPort = 5743;
/** Modules answer at once; whoever is later still turns up. */
const searchTime = 5000;

const randomPort = () => Math.floor(Math.random() * 8999) + 1000;

interface ModuleSearch {
  /** Undefined until the phone has told. */
  isOnWifi?: boolean;
  isSearching: boolean;
  /** In the order of their answers. */
  modules: readonly DiscoveredModule[];
  search(): void;
}

/**
 * Looks for communication modules in the phone's Wi-Fi while the page is in front: as soon as it is in one, whenever the
 * user comes back, perhaps from choosing another Wi-Fi, and when it is told to.
 */
export function useModuleSearch(): ModuleSearch {
  const isFocused = useIsFocused();
  const [isOnWifi, setOnWifi] = useState<boolean>();
  const [isSearching, setSearching] = useState(false);
  const [modules, setModules] = useState<readonly DiscoveredModule[]>([]);
  const stop = useRef(() => {});

  const take = (reply: string) => {
    const module = readModule(reply);
    if (module) setModules((known) => (known.some(({ key }) => key === module.key) ? known : [...known, module]));
    if (reply.includes(',')) setSearching(false);
  };

  const search = async () => {
    stop.current();
    // What an earlier login has left open would keep its module from answering others.
    closeTcp();
    setModules([]);
    setSearching(true);
    let isOver = false;
    let close = () => {};
    const timer = setTimeout(() => setSearching(false), searchTime);
    stop.current = () => {
      isOver = true;
      clearTimeout(timer);
      close();
    };
    try {
      const socket = await openUdp(randomPort(), {
        onMessage: (reply) => !isOver && take(reply),
        onError: (error) => log.warn(error.message),
      });
      close = socket.close;
      if (isOver) close();
      else socket.send(query, queryPort, everybody);
    } catch (error) {
      log.warn(`no search: ${(error as Error).message}`);
      if (!isOver) setSearching(false);
    }
  };

  const searchAtOnce = useEffectEvent(search);
  useEffect(() => subscribe(({ isWifi }) => setOnWifi(isWifi)), []);
  useEffect(() => {
    // Behind the pages of a session a search would cut its connection.
    if (!isOnWifi || !isFocused) return;
    void searchAtOnce();
    // An iPhone lets its user answer for the local network, or choose another Wi-Fi, without leaving the app.
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && void searchAtOnce());
    return () => subscription.remove();
  }, [isOnWifi, isFocused]);
  useEffect(() => () => stop.current(), []);

  return { isOnWifi, isSearching, modules, search: () => void search() };
}
