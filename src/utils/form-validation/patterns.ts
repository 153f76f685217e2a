/**
 * Holds the patterns for names, e-mail addresses, postal codes and IPv4 addresses. Each is
 * anchored at both ends, so the whole text must fit, and none is global, so repeated tests don't
 * affect one another.
 */
export const VALID_NAME_REGEX =
  /^[a-zA-ZàáâäãåąčćęèéêëėįìíîïłńòóôöõőøùúûüųūűÿýżźñçčšžÀÁÂÄÃÅĄĆČĖĘÈÉÊËÌÍÎÏĮŁŃÒÓÔÖÕŐØÙÚÛÜŲŪŰŸÝŻŹÑßÇŒÆČŠŽ∂ð ,.'-]+$/;

export const EMAIL_REGEX =
  /^[-!#$%&'*+/0-9=?A-Z^_a-z`{|}~](\.?[-!#$%&'*+/0-9=?A-Z^_a-z`{|}~])*@[a-zA-Z0-9](-*\.?[a-zA-Z0-9])*\.[a-zA-Z](-?[a-zA-Z0-9])+$/i;

export const ZIP_CODE_REGEX = /^\d{5}$|^\d{5}-\d{4}$/;
/**
 * Takes capitals only, with at most one space in the middle.
 */
export const CA_POSTAL_REGEX =
  /^([ABCEGHJKLMNPRSTVXY]\d[ABCEGHJKLMNPRSTVWXYZ]) {0,1}(\d[ABCEGHJKLMNPRSTVWXYZ]\d)$/;
export const ALL_COUNTRIES_ZIP_CODE_REGEX = /^([a-zA-Z0-9\s_-]){4,10}$/;
export const GBR_POSTAL_REGEX = /^(GIR|[A-Z]\d[A-Z\d]??|[A-Z]{2}\d[A-Z\d]??)[ ]??(\d[A-Z]{2})$/;
export const CHE_POSTAL_REGEX = /^\d{4}$|^\d{4}-\d{4}$/;
export const DE_POSTAL_REGEX = /^\d{5}$/;

/**
 * Each part is 250–255, 200–249 or at most 199, so 256 fits no branch.
 */
export const IPV4_REGEX =
  /^(?:(?:25[0-5]|2[0-4][0-9]|[01]?[0-9][0-9]?)\.){3}(?:25[0-5]|2[0-4][0-9]|[01]?[0-9][0-9]?)$/;

/** Tested on the code in capitals. */
export const COUNTRY_BASED_ZIP_CODE_REGEX: Record<string, RegExp | undefined> = {
  USA: ZIP_CODE_REGEX,
  CAN: CA_POSTAL_REGEX,
};
