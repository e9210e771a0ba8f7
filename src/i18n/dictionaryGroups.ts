/**
 * What the built-in dictionaries hold, in their order: each group with the names of its texts. A group that has groups
 * within it goes on after them.
 */
export const dictionaryGroups: readonly (readonly [group: string, names: string])[] = [
  [
    'base',
    'search finish next createdSuccess SN continueAdding skip pleaseEnter okTxt cancelTxt close add tip affirm checkAll item reset del pleaseSelect params cannotEmpty emptyParams emailEmpty toBottom loading loadingText reachLoading copySuccess language navHome all overviewMonitor saveToAlbum saveSuccess deleteSuccess createSuccess editSuccess',
  ],
  ['owner', 'stationOverview navOverview navPastRecord navSettings paramsSetting'],
  [
    'overView',
    'addSite editSite email org orgCode siteName siteAddress detailAddress country timeZone currency gridConnectDate siteType assemblyTotalCapacity assemblyTotalCapacityEmpty assemblyMaxRule batteryMaxRule kWhPriceMaxRule unitProfitMaxRule batteryTotalCapacity batteryTotalCapacityEmpty unitProfit unitProfitEmpty kWhPrice kWhPriceEmpty onlyNumeric profitSetting deleteProfitSettingConfirm kWhPriceTips startDate endDate sitePicture deleteStationConfirm noSiteTip drawerEmptyTip addSuccess addEquipment addEquipTips useElectricity geElectricity fromPv fromBattery fromGridPct RevenueFromElectricitySales CO2Reduction saveElectricity selfUse gridConnected area mapAddress total',
  ],
  [
    'device',
    'device barCodeScanner deviceDetail notes status deviceType normal fault standby offline confirmDelete deviceNameAndSN oldDeviceName deviceName meterType onlineMeter onlineMeterDesc tripartiteMeter tripartiteMeterDesc newDeviceName checkCode snFormat codeFormat deviceNameEmpty deviceNameRule scanAgain scanFailed todayGe currentP currentPower viewScanLocation scanCodeTips deviceReplace deviceEdit editBefore editAfter oldDevice newDevice remarksPlaceholder realInfo historyInfo baseInfo messageText',
  ],
  [
    'inverter',
    'pvPower power update inverterBasicParameter antiRefluxState dayGeKwh deviceState standardPower temperature totalGeKwh totalGeTimelong upPowerPct workMode batteryBasicInfo batteryCurrent batteryMode batteryPower batteryState batteryVoltage chargeCurrentLimit dischargeCurrentLimit soc soh inverterAlternatingCurrentParam alternatingV alternatingP alternatingC backupC backupF backupP backupV pvSide pv_A pv_V pv_kW searchTime power_generate other_info',
  ],
  ['inverter.baseInfo', 'commMode connectedInDate deviceMode installedCapacity warrantyDate deviceRole'],
  ['inverter', 'subDevice'],
  ['unit', 'kWp kWh'],
  [
    'login',
    'registerText welcome siteSelect login logging currentConnect deviceList deviceListLoading searchDevice searchDeviceTip searchDeviceTip1 searchDeviceTip2 account loginRole owner installer password passwordError passwordPlaceholder rememberMe forgetPwd localConfig signUp registerSuccess version experienceSite sendVerificationCode verificationCode verificationCodePlaceholder newPassword confirmNewPassword confirmPassword sendVerCodeAgain pwdDiff mailCodeErrTip mailCodeErrTip1 newPwdError newPwdErrorReg pwdEmpty phoneEmpty emailNotValid sendCodeSuccess email newEmail emailPlaceholder phone notSupportPhoneNow enterPwd enterPwdAgain agreement',
  ],
  ['login.register', 'welcome email phone read usage privace and'],
  ['login', 'connectFail backHome reconnect reconnecting again fail'],
  [
    'login.site',
    'europe china international currentAddress chooseAddress chooseSite chooseSiteTip ownerDesc distributor distributorDesc',
  ],
  ['past', 'year month day toNow'],
  ['station', 'title detail fail capacity mustBeOwnerEmail orgSearch siteNameEmpty siteNameRule'],
  [
    'warn',
    'title alarmDetail warnType alarmType alarmStatus beginAlarmTime endAlarmTime protect dateTime currentAlarm historyAlarm happen searchText basicInfo alarmName reasonDesc handDesc',
  ],
  [
    'setting',
    'accountSetting editPwd editUserNameSuccess editAccountImageSuccess updateEmail accountLogoff orgManager more help shareApp terms officialWeb checkForUpdate privacyPolicy feedback',
  ],
  ['setting.feedbackDetail', 'submit questions questionsDesc choosePicture phoneOrEmail phoneOrEmailDesc'],
  [
    'setting',
    'verifyIdentity inputNewEmail verifyNewEmail avatar username logoff logoffConfirm logout logoffTittle logoffTip passwordNow dateType scanCodeDownload share',
  ],
  [
    'orgDetail',
    'org name componyInfo componyName componyNameEmpty componyNameRule componyNameEmailCode accountName role contact contactEmpty contactRule accountNameEmpty accountNameRule contactEmail area createTime editBtnName deleteSuccess editInfo editOrgSuccess addOrgSuccess internalAccounts newAccount jurisdiction',
  ],
  ['deleteComponyTip', 'title deleteTip content'],
  ['newOrg', 'name parentOrgCode contactName jurisdiction'],
  ['account', 'new edit'],
  ['picture', 'album uploadImg uploadAgain camera uploadImgFailed imgTypeError uploading'],
  [
    'overview',
    'todayProfit monthProfit totalProfit systemCapacity batteryCapacity stationCnt onlineStations offlineStations faultStations treeEquals coalReduction monthGeCapacity emptyDevice',
  ],
  ['paramsSelect', 'selected title minChoose maxChoose'],
  ['ownerHistory', 'income'],
  ['directConnection', 'title pleaseEnterInteger pleaseReserve decimalPlaces collector'],
  [
    'directConnection.index',
    'safetyCode standardPower inverterModel BMSStatus meterStatus OnGridUnbalancedOutput exportLimit CTratio gridType open Delta Wye quit quitTip',
  ],
  [
    'directConnection.params',
    'basicParams inverterStatus gridFrequency firmwareVersion assistantFirmwareVersion pvInput batteryTemperature MinCellVoltage MaxCellVoltage BMSStatus voltage current frequency discharge charge inverterACParameters backupLoad gridLoad gridParameters',
  ],
  [
    'directConnection.settingPage',
    'quickSetting WiFiSetting powerControl gridParameter featureParameter maintenance versionInfo ctCheck',
  ],
  [
    'directConnection.quickSetting',
    'checkForUpdate alreadyTheLatestVersion currentVersion latestVersion notNow updateTip upgradeNow chargeManager safety exportLimit battery back generalMode generalModeDesc economicMode economicModeDesc UPSMode UPSModeDesc OffGridMode OffGridModeDesc startTime endTime',
  ],
  [
    'directConnection.basicParams',
    'compensate powerLimit range jointSOCProtect leaveSOCProtect joinStop joinStopSOC leaveStop leaveStopSOC schedule total success failed',
  ],
  [
    'directConnection.powerControl',
    'exportControl exportControlDesc hardControl hardControlDesc softControl softControlDesc exportLimitMode single singleDesc total totalDesc maxOutputPower maxOutputPowerDesc rated ratedDesc overLoad overLoadDesc underLoad underLoadDesc',
  ],
  [
    'directConnection.ProtectionParameters',
    '10minOVProtection 10minOVThreshold undervoltageLimitValue undervoltageProtectionTime step OverVSettings OverPSettings overvoltageLimitValue overvoltageProtectionTime underfrequencyLimitValue underfrequencyProtectionTime overfrequencyLimitValue overfrequencyProtectionTime reconnectTime',
  ],
  [
    'directConnection.reactivePowerControl',
    'noPowerControlModel pfFixed pfFixedAdjust qtFixedAdjust pfChangeByPower quChangeByPower powerFactor qParams PFcurveAtPowerPointA PFcurveAtPowerPointB PFcurveAtPowerPointC powerAPf powerBPf powerCPf quPoint1voltage quPoint1NoPowerPercent quPoint2voltage quPoint2NoPowerPercent quPoint3voltage quPoint3NoPowerPercent quPoint4voltage quPoint4NoPowerPercent quMinPfLimit quTimeConstant',
  ],
  [
    'directConnection.inverterRoleSetting',
    'deviceRole Independent parallelMaster parallelSlave allowGridSwitch MPPTConnection delay quickSwitch',
  ],
  ['directConnection.WiFiSetting', 'IPaddressIllegality illegality wifiState unstart inProcess wifiFail wifiSuccess'],
  ['directConnection.gridControl', 'protection connection controller'],
  ['directConnection.deviceControl', 'start startConfirm stop stopConfirm restart restartConfirm'],
  [
    'directConnection.chargeManager',
    'chargeSelect chargeModeSelect PVchargingPriority PVGridCharging powerLimit endTimeGreaterThanStartTime chargeType chargeModeType disChargeModeType daySelect daySelectError',
  ],
  [
    'directConnection.ctCheck',
    'invStatus invCheckDesc invStatusInfo batteryStatus batteryCheckDesc bmsStatusInfo meterStatus meterCheckDesc meterStatusInfo meterCable lineCheckDesc noAuthor checkText nextStep startCTTest remind timeoutInfo inverterError inverterOffLine batteryAccessError meterAccessError meterError2 connectedCorrect meterError3 startTest againTest tesingText checkResultText gridText ctGridText ctDirection note testResultDec2 testResultDec1 testTimeout keepWait endDetection taskTimeout',
  ],
  ['directConnection.autoTest', 'autoTestBtn deviceStatusNotAllow checkWarn checking'],
];
