/*
 * Puts its table into CodeLanguageCfg merely by being imported. The English and Vietnamese tables
 * use the same keys, so a key added or renamed here needs the same change there.
 */
import { CodeLanguageCfg, type LanguageTable } from '../LanguageTable';

/** The loading screen in Chinese. */
export const cnInt: LanguageTable = {
  topName: 'Y-语言配置表',
  twoName: '机体',
  head: ['id', 'CN'],
  data: [
    ['cnInt_retryLogin', '加载失败，3秒后重试'],
    ['cnInt_hotUpdating', '更新中...'],
    ['cnInt_hotFailRetry', '更新失败，请重试'],
    ['cnInt_gameInfo1', '健康游戏公告'],
    ['cnInt_gameInfo2', '抵制不良游戏，拒绝盗版游戏。'],
    ['cnInt_gameInfo3', '注意自我保护，谨防受骗上当。'],
    ['cnInt_gameInfo4', '适度游戏益脑，沉迷游戏伤身。'],
    ['cnInt_gameInfo5', '合理安排时间，享受健康生活。'],
    ['cnInt_gameInfo6', '著作权人：xxxxxxxxxxxxxxx'],
    ['cnInt_gameInfo7', '出版物号：xxxxxxxxxxxxxxx'],
    ['cnInt_gameInfo8', '出版服务单位：xxxxxxxxxxxxxxx'],
    ['cnInt_gameInfo9', '著作权登记号：xxxxxxxxxxxxxxx'],
    ['cnInt_gameInfo10', '批准文号：xxxxxxxxxxxxxxx'],
    ['cnInt_gameLoad1', '初始化'],
    ['cnInt_gameLoad2', '初始化数据,不消耗流量'],
    ['cnInt_gameLoad3', '{0}%'],
    ['cnInt_gameLoad4', '更新进度'],
  ],
};

// An equal name would replace the earlier table; the language itself stands in `head`.
CodeLanguageCfg['cnInt'] = cnInt;
