import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { UserType } from '@/api/apiConstants';
import { createOnce, type Unanswered } from '@/api/createOnce';
import { checkOrgCode, OwnerCreateStation, OwnerEditStation } from '@/api/ownerStationApi';
import { DisCreateStation, DisEditStation, isOrgAccountEmail } from '@/api/stationApi';
import { OptionsForm } from '@/components/forms/OptionsForm';
import { useSubmit } from '@/core/fetch/useSubmit';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { replacePage } from '@/core/navigation/rootNavigation';
import { updateStationList } from '@/core/store/slices/commonSlice';
import { useStore, useStoreDispatch } from '@/core/store/store';
import { showToast } from '@/core/toast/Toast';
import type { TextKey } from '@/i18n/dictionary';
import { type StationFields, toStationBody } from './stationForm';
import { ownStationsNamed, stationsNamed } from './stationsNamed';
import { useStationFields } from './useStationFields';
import { useStationPrefill } from './useStationPrefill';

/** Makes a station, to which devices can be added. */
export default function StationCreate() {
  const { t } = useI18nFormat();
  const dispatch = useStoreDispatch();
  const isOwner = useStore(({ app }) => app.appUserInfo.userType) === UserType.owner;
  const prefill = useStationPrefill(isOwner);
  const fields = useStationFields();
  const [typed, setTyped] = useState<Partial<StationFields>>({});
  const unanswered = useRef<Unanswered<string>>({});
  const [isBusy, run] = useSubmit();
  const [made, setMade] = useState<{ stationId: string; stationName?: string }>();
  const isFocused = useIsFocused();
  // Another page may lie over the form when the station has been made.
  useEffect(() => {
    if (made && isFocused) replacePage('/station/success', made);
  }, [made, isFocused]);

  const tell = (title: TextKey, type: 'success' | 'error') => showToast({ title: t(title), type, duration: 2000 });

  /** What the server alone can tell to be wrong. */
  const findProblem = async ({ email, orgCode }: StationFields): Promise<TextKey | undefined> => {
    if (isOwner) return orgCode && !(await checkOrgCode(orgCode)) ? 'station.orgCodeNotExist' : undefined;
    return email && (await isOrgAccountEmail(email)) ? 'station.mustBeOwnerEmail' : undefined;
  };

  // What was cleared since a try without an answer is sent as empty, or the station would keep it.
  const send = ({ orgId, email: ownerEmail, orgCode, ...form }: StationFields) => {
    const body = toStationBody(form);
    if (isOwner) {
      return createOnce(unanswered.current, body.name, {
        named: ownStationsNamed,
        add: () => OwnerCreateStation({ ...body, orgCode: orgCode || undefined }),
        edit: (stationId) => OwnerEditStation({ stationId }, { ...body, orgCode }),
      });
    }
    const owner = { orgId: orgId?.value, ownerEmail };
    return createOnce(unanswered.current, body.name, {
      named: stationsNamed,
      add: () => DisCreateStation({ ...owner, ownerEmail: ownerEmail || undefined }, body),
      edit: (stationId) => DisEditStation({ stationId, ...owner }, body),
    });
  };

  const create = (form: StationFields) =>
    run(async () => {
      const problem = await findProblem(form);
      if (problem) {
        tell(problem, 'error');
        return;
      }
      const stationId = await send(form);
      // The form may be closed by now, and the page beneath in view.
      if (isOwner) dispatch(updateStationList(true));
      setMade({ stationId, ...(isOwner && { stationName: form.name }) });
      tell('base.createSuccess', 'success');
    });

  return (
    <OptionsForm<StationFields>
      options={fields}
      verifyed
      value={{ ...prefill, ...typed }}
      onChange={setTyped}
      onConfirm={create}
      action="station_list_add"
      disabled={isBusy || !!made}
      loading={isBusy}
    />
  );
}
