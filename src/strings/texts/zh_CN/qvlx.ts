export default {
  // Tax, regulatory items and the QVLX combined page
  continueAgreeAgreementsDisclosures:
    '我声明我提供的开户信息真实准确，如有任何更改，同意通过电话或电子邮件通知Corvan。点击“下一步”按钮，即表示您同意签订并遵守相关的协议与披露。',
  investmentAssetInformation: '投资与资产信息',
  npwpNumbersIdn: 'NPWP号码（15位数字）或其他',
  panNumbersInd: 'PAN号码（如AFZPK7190K）或其他',

  // Tax and regulatory
  oaSelectWhetherTax: '是否有税号',
};
