/** The few words that stand in pictures, in the languages of their folders. */
export type PictureLanguage = 'cn' | 'en' | 'vi';

/**
 * Each row keeps the order cn, en, vi, because `pictureWord` picks by position; swapped words
 * would still compile.
 */
const words: Record<string, readonly [cn: string, en: string, vi: string]> = {
  'login/logo': ['夜航机库', 'NIGHT HANGAR', 'NIGHT HANGAR'],
  'battle/bo': ['波', 'WAVE', 'ĐỢT'],
  'battle/chang': ['场', 'BATTLE', 'TRẬN'],
  'battle/_btnSkip1': ['跳过', 'Skip', 'Bỏ qua'],
  'battle/_btnQuit': ['放弃', 'Give up', 'Bỏ cuộc'],
  'battleStatus/img_shan_bi': ['闪避', 'DODGE', 'NÉ TRÁNH'],
  'battle/win': ['胜利', 'VICTORY', 'CHIẾN THẮNG'],
  'battle/lose': ['失败', 'DEFEAT', 'THẤT BẠI'],
  'pvePrefab/img_name_1': ['虚拟演习', 'VIRTUAL DRILL', 'DIỄN TẬP ẢO'],
  'pvePrefab/img_name_2': ['要塞强袭', 'FORTRESS ASSAULT', 'CÔNG PHÁ PHÁO ĐÀI'],
  'pvePrefab/img_name_3': ['次元战争', 'DIMENSION WAR', 'CHIẾN TRANH THỨ NGUYÊN'],
  'pvePrefab/img_name_4': ['歼灭作战', 'ANNIHILATION', 'TIÊU DIỆT'],
  'pvePrefab/img_name_5': ['时空裂隙', 'SPACE-TIME RIFTS', 'KHE NỨT KHÔNG THỜI GIAN'],
  'pvePrefab/img_name_6': ['机动要塞', 'MOBILE FORTRESS', 'PHÁO ĐÀI DI ĐỘNG'],
  'pvePrefab/img_name_7': ['日常作战', 'EVERYDAY BATTLE', 'TÁC CHIẾN HẰNG NGÀY'],
};

/**
 * Turns the language into a position in the row: 'battle/lose' with 'en' reads position 1 and
 * gives 'DEFEAT'. A path without a row gives undefined instead of failing, so callers have to deal
 * with a picture that has no word.
 */
export const pictureWord = (path: string, language: PictureLanguage): string | undefined =>
  words[path]?.[{ cn: 0, en: 1, vi: 2 }[language]];
