/** Chinese or Latin letters and digits; the middle dot stands between them, as in "铁·Fox7". */
const allowedName = /^(?=.*[^·])[\u4e00-\u9fa5·\p{Script=Latin}0-9]{1,32}$/u;

export const isAllowedName = (name: string): boolean => allowedName.test(name);
