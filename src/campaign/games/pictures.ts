/** Where the pictures of the small games lie. */
export const pictures = '$bundleRes/public/img/principalLine/littleGamePrefab/';
