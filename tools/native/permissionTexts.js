const texts = require('../../src/i18n/permissionTexts.json');

/** Why the app asks for each permission, by language, as iOS shows it. */
const permissionTexts = (languages) =>
  Object.fromEntries(
    languages.map((language) => {
      const entries = Object.entries(texts).map(([name, row]) => [name, row[language]]);
      return [language === 'zh' ? 'zh-Hans' : language, { ios: Object.fromEntries(entries) }];
    }),
  );

module.exports = { permissionTexts };
