/** Texts that stay English in Chinese. */
export const saidInEnglish = {
  whatsappOpeningAccount: 'Hello',
  tradeTypesMissing: "Trade Type's data is wrong, please contact our customer service",
  oaCrsRule1Au:
    'Corvan Brokers (AU) Pty Limited, “QVAU”, is required to identify if you, as an individual or acting as a sole trader, are ‘a tax resident’ of any country other than Australia under the OECD Common Reporting Standard（“CRS”）. Each country has its own rules for defining tax residency. For more information on tax residency, please consult your tax adviser or read the information at',
  oaCrsRule2Au:
    '\nIf you are a tax resident of any other country, QVAU may be legally obliged to report your information, together with the accounts you hold with QVAU, to the Australian Tax Office, which may share or exchange it with the relevant country.',
  oaCrsRule3Au:
    '\nThe information you provide helps us to keep our records of your tax residency accurate. It remains valid until a change in circumstances makes it incorrect or incomplete, in which case you must notify us and provide an updated self-certification.',
  oaNotLegallyRequiredExplain:
    'Line 6b. You may check the box on this line 6b if you are not legally required to obtain a foreign tax identification number (FTIN) from your jurisdiction of residence, including if the jurisdiction does not issue FTINs. By checking this box, you will be treated as having provided an explanation for not providing an FTIN on line 6a. If you wish to provide a further explanation, you may do so in the margins of the form or on a separate statement attached to it.',
};
