/*
 * Adds the English texts to CodeLanguageCfg as a side effect of the import. The keys begin with
 * cnInt here too, since a key names the text and not its language. Placeholders stay in the table
 * and are filled on lookup: '{0}%' with 42 shows as 42%.
 */
import { CodeLanguageCfg, type LanguageTable } from '../LanguageTable';

/** The loading screen in English. */
export const enInt: LanguageTable = {
  topName: 'Y-语言配置表',
  twoName: '机体',
  head: ['id', 'EN'],
  data: [
    ['cnInt_retryLogin', 'Failed to load, try again in 3 seconds'],
    ['cnInt_hotUpdating', 'updating...'],
    ['cnInt_hotFailRetry', 'Update failed, please try again'],
    ['cnInt_gameInfo1', 'Healthy Play Announcement'],
    ['cnInt_gameInfo2', 'Resist bad games, refuse pirated games.'],
    ['cnInt_gameInfo3', 'Pay attention to self-protection and beware of being deceived.'],
    ['cnInt_gameInfo4', 'Moderate gaming benefits the brain, overindulgence harms the body.'],
    ['cnInt_gameInfo5', 'Arrange time reasonably and enjoy a healthy life.'],
    ['cnInt_gameInfo6', ''],
    ['cnInt_gameInfo7', ''],
    ['cnInt_gameInfo8', ''],
    ['cnInt_gameInfo9', ''],
    ['cnInt_gameInfo10', ''],
    ['cnInt_gameLoad1', 'initialization'],
    ['cnInt_gameLoad2', 'Initialization data'],
    ['cnInt_gameLoad3', '{0}%'],
    ['cnInt_gameLoad4', 'update progress'],
  ],
};

// Runs once, when the module is first imported.
CodeLanguageCfg['enInt'] = enInt;
